import { fireEvent, render, screen } from '@testing-library/react';

import { DSCardItem } from './DSCardItem';

test("a press on one of the buttons doesn't press the card", () => {
  const open = jest.fn();
  const favour = jest.fn();
  render(
    <DSCardItem
      size="small"
      title="Hummus"
      imageUrl="https://kiv.test/hummus.png"
      onPress={open}
      topRightButtonsProps={[
        { variant: 'quaternary', iconName: 'Plus', accessibilityLabel: 'Favourite', onPress: favour },
      ]}
    />,
  );
  fireEvent.click(screen.getByRole('button', { name: 'Favourite' }));
  expect([open.mock.calls.length, favour.mock.calls.length]).toEqual([0, 1]);
  fireEvent.click(screen.getByText('Hummus'));
  expect(open).toHaveBeenCalledTimes(1);
});

test('shows neither score nor title while it loads', () => {
  const { container, rerender } = render(<DSCardItem size="small" score={82} isLoading title="Hummus" />);
  expect(container.textContent).toBe('');
  rerender(<DSCardItem size="small" score={82} title="Hummus" imagePlaceholderIconName="Plus" />);
  expect(container.textContent).toBe('82Hummus');
});
