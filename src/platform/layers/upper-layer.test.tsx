import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { TextInput } from 'react-native';

import { UpperLayer } from './UpperLayer';

it('is left by Escape from a text field, and also when nothing has the focus', async () => {
  const onLeave = jest.fn();
  render(
    <UpperLayer onLeave={onLeave} isLeaving={false}>
      <TextInput />
    </UpperLayer>,
  );
  await userEvent.click(screen.getByRole('textbox'));
  await userEvent.keyboard('{Escape}');
  expect(onLeave).toHaveBeenCalledTimes(1);

  screen.getByRole('textbox').blur();
  await userEvent.keyboard('{Escape}');
  expect(onLeave).toHaveBeenCalledTimes(2);
});
