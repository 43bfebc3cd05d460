import { fireEvent, render, screen } from '@testing-library/react';

import { DSText } from '../text/DSText';
import { DSCard } from './DSCard';

const ingredients = <DSText typography="p2Light">Chickpeas</DSText>;
const isOpen = () => screen.queryByText('Chickpeas') !== null;

test('the member can open and close a collapsible card, until isOpened changes', () => {
  const hear = jest.fn();
  const card = (isOpened?: boolean) => (
    <DSCard title="Hummus" body="Serves 4" collapsible isOpened={isOpened} callback={hear}>
      {ingredients}
    </DSCard>
  );
  const { rerender } = render(card(true));
  expect(isOpen()).toBe(true);
  const control = screen.getByRole('button', { name: 'Hummus Serves 4', expanded: true });

  fireEvent.click(control);
  expect(isOpen()).toBe(false);
  fireEvent.click(control);
  fireEvent.click(screen.getByText('Chickpeas'));
  expect(isOpen()).toBe(false);
  expect(hear.mock.calls).toEqual([[false], [true], [false]]);

  rerender(card(true));
  expect(isOpen()).toBe(false);
  rerender(card(false));
  rerender(card(true));
  expect(isOpen()).toBe(true);
  expect(hear).toHaveBeenCalledTimes(3);
});

test("isn't a button if it is disabled or has no action", () => {
  const { rerender } = render(<DSCard title="Hummus" collapsible isDisabled />);
  expect(screen.queryByRole('button')).toBeNull();
  rerender(<DSCard title="Hummus" />);
  expect(screen.queryByRole('button')).toBeNull();
  rerender(<DSCard title="Hummus" onPress={jest.fn()} />);
  screen.getByRole('button', { name: 'Hummus' });
});
