import { fireEvent, render, screen } from '@testing-library/react';

import { DSTextDropdown } from './DSTextDropdown';
import { DSTextDropdownList } from './DSTextDropdownList';

const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));

test('a list shows one answer at a time, and reports which one was opened', () => {
  const callback = jest.fn();
  const items = ['one', 'two'].map((id) => ({ id, title: `Question ${id}`, body: `Answer ${id}` }));
  render(<DSTextDropdownList items={items} callback={callback} />);

  press('Question one');
  screen.getByText('Answer one');
  press('Question two');
  screen.getByText('Answer two');
  expect(screen.queryByText('Answer one')).toBeNull();

  press('Question two');
  expect(screen.queryByText('Answer two')).toBeNull();
  expect(callback.mock.calls).toEqual([['one'], ['two']]);
});

test('the expanded prop opens or closes a dropdown only when it changes', () => {
  const { rerender } = render(<DSTextDropdown title="Question" body="Answer" />);
  press('Question');
  rerender(<DSTextDropdown title="Question" body="Answer" expanded={false} />);
  screen.getByText('Answer');

  rerender(<DSTextDropdown title="Question" body="Answer" expanded />);
  rerender(<DSTextDropdown title="Question" body="Answer" expanded={false} />);
  expect(screen.queryByText('Answer')).toBeNull();
});
