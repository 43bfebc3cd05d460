import { act, render, screen } from '@testing-library/react';

import { DSFoodItemCard } from './DSFoodItemCard';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  [{}, [2000, 10_000, 20_000, 30_000]],
  [{ animationInitialDelay: 500, animationCyleDuration: 3000 }, [500, 3000, 6000, 9000]],
])('advice and key takeaway alternate: %o', (durations, changes) => {
  render(
    <DSFoodItemCard
      score={80}
      keyTakeaway={{ text: 'Rich in fibre', color: 'textSuccess' }}
      {...durations}
    />,
  );
  const texts = ['Enjoy freely', 'Rich in fibre'];
  let now = 0;
  const expectTextAt = (time: number, text: string | undefined) => {
    act(() => jest.advanceTimersByTime(time - now));
    now = time;
    screen.getByText(text!);
  };
  changes.forEach((time, turn) => {
    expectTextAt(time - 100, texts[turn % 2]);
    expectTextAt(time + 100, texts[(turn + 1) % 2]);
  });
});

test('without a key takeaway, shows only the advice and starts no timer', () => {
  render(<DSFoodItemCard score={80} />);
  expect(jest.getTimerCount()).toBe(0);
  screen.getByText('Enjoy freely');
});
