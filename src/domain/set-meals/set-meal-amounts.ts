import type { MealType } from '~/domain/meal/meal-type';

const packsOfTwo = ['MEAL-66', 'MEAL-77', 'MEAL-88', 'MEAL-99'];

/** How many muffins or cookies come in a pack. */
export const getPackSize = (barcode: string | undefined): number =>
  barcode && packsOfTwo.includes(barcode) ? 2 : 3;

/** What may have been eaten of a pack, in muffins or cookies: all of it first, nothing last. */
export const getAmounts = (packSize: number): number[] =>
  Array.from({ length: packSize * 2 + 1 }, (_, index) => packSize - index / 2);

/** No results can be had from less than one of three muffins at breakfast, or half a pack at lunch. */
export const isTooLittle = (share: number, mealType: MealType | undefined): boolean =>
  share < (mealType === 'Breakfast' ? 0.333 : 0.5);
