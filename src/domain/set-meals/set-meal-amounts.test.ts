import { getAmounts, getPackSize, isTooLittle } from './set-meal-amounts';

it.each([
  ['Breakfast', 'MEAL-11', [0.5, 0]],
  ['Lunch', 'MEAL-11', [1, 0.5, 0]],
  ['Breakfast', 'MEAL-88', [0.5, 0]],
  ['Lunch', 'MEAL-66', [0.5, 0]],
] as const)(
  'finds the amounts of a set %s that are too small for results (pack %s)',
  (mealType, barcode, tooLittle) => {
    const size = getPackSize(barcode);
    expect(getAmounts(size).filter((amount) => isTooLittle(amount / size, mealType))).toEqual(tooLittle);
  },
);
