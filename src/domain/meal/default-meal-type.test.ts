import { getDefaultMealType } from './default-meal-type';

it.each([
  [5, 59, 'Snack'],
  [6, 0, 'Breakfast'],
  [10, 59, 'Breakfast'],
  [11, 30, 'Snack'],
  [12, 0, 'Lunch'],
  [13, 59, 'Lunch'],
  [14, 0, 'Snack'],
  [18, 0, 'Dinner'],
  [21, 59, 'Dinner'],
  [22, 0, 'Snack'],
])('a meal at %i:%i is a %s by default', (hour, minute, type) => {
  expect(getDefaultMealType(new Date(2026, 11, 23, hour, minute))).toBe(type);
});
