import type { PlainDish } from '~/domain/meal/dish';

import { getMealDisplayTime } from './meal-display-time';
import { convertMultiDishTitle, getDishTitle } from './meal-titles';

const dishOf = (...foods: string[]): PlainDish => ({
  id: '1',
  servings: foods.map((name, index) => ({ id: String(index), quantity: '1', food: { id: name, name } })),
});

test('a dish without a name is named after its foods, and a meal after its dishes', () => {
  expect(getDishTitle({ ...dishOf('apple'), name: 'CHICKEN Salad' })).toBe('Chicken salad');
  expect(getDishTitle(dishOf('APPLE', '', 'banana'))).toBe('Apple, Banana');
  expect(convertMultiDishTitle([dishOf('toast'), dishOf(), dishOf('jam')])).toBe('Toast, Jam');
  const long = convertMultiDishTitle([dishOf('a'.repeat(100)), dishOf('b'.repeat(100))]);
  expect(long).toHaveLength(128);
  expect(long).toMatch(/bb\.\.\.$/);
});

test('the time of a meal in the last two minutes is shown as “Now”', () => {
  jest.useFakeTimers({ now: new Date(2025, 0, 1, 8, 7) });
  expect(getMealDisplayTime(new Date(2025, 0, 1, 8, 5, 1))).toBe('Now');
  expect(getMealDisplayTime(new Date(2025, 0, 1, 8, 5))).toBe('08:05 AM');
  jest.useRealTimers();
});
