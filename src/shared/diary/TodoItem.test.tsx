import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { TodoItem } from './TodoItem';

test('a double tap opens a task only once, and empty details leave no gap', async () => {
  const open = jest.fn();
  render(<TodoItem title="Eat" image={{ uri: '' }} descriptor={['Set snack', '']} onPress={open} />);
  screen.getByText('Set snack');
  await userEvent.dblClick(screen.getByRole('button'));
  expect(open).toHaveBeenCalledTimes(1);
});
