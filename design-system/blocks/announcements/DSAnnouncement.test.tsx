import { fireEvent, render, screen } from '@testing-library/react';

import { DSAnnouncement } from './DSAnnouncement';

test("a press on the button doesn't press the banner", () => {
  const open = jest.fn();
  const invite = jest.fn();
  const button = { text: 'Invite', onPress: invite };
  render(
    <DSAnnouncement
      orientation="horizontal"
      onPress={open}
      content={{ variant: 'l', title: 'Bring a friend', button }}
    />,
  );
  fireEvent.click(screen.getByRole('button', { name: 'Invite' }));
  expect(invite).toHaveBeenCalledTimes(1);
  expect(open).not.toHaveBeenCalled();

  fireEvent.click(screen.getByText('Bring a friend'));
  expect(open).toHaveBeenCalledTimes(1);
});
