import { act, fireEvent, render, screen } from '@testing-library/react';
import { createRef } from 'react';

import { DSChipGroup, type DSChipGroupHandle } from './DSChipGroup';

const meals = ['breakfast', 'lunch', 'dinner'];

test.each([
  ['several', { multipleSelection: true }, [['dinner'], ['dinner', 'breakfast']]],
  ['one at a time', {}, [['lunch'], ['breakfast']]],
  ['one, or none', { shouldAllowDeselection: true }, [[], ['breakfast']]],
  ['nothing if isSelectable is false', { isSelectable: false }, []],
])('selects %s', (_, props, expected) => {
  const onChange = jest.fn();
  const initialSelection = 'multipleSelection' in props ? ['lunch', 'dinner'] : ['lunch'];
  render(
    <DSChipGroup
      size="M"
      chipData={meals}
      initialSelection={initialSelection}
      onChipSelectionChange={onChange}
      {...props}
    />,
  );
  fireEvent.click(screen.getByText('lunch'));
  fireEvent.click(screen.getByText('breakfast'));
  expect(onChange.mock.calls).toEqual(expected.map((keys) => [keys]));
});

test('setSelection changes the selection and calls onChipSelectionChange', () => {
  const onChange = jest.fn();
  const group = createRef<DSChipGroupHandle>();
  render(<DSChipGroup size="M" chipData={meals} onChipSelectionChange={onChange} innerRef={group} />);

  act(() => group.current!.setSelection(['dinner']));
  expect(onChange).toHaveBeenCalledWith(['dinner']);
  expect(screen.getByRole('button', { name: 'dinner', pressed: true })).toBeTruthy();
});
