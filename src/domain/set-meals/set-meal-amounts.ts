import type { MealType } from '~/domain/meal/meal-type';

const packsOfTwo = ['MEAL-66', 'MEAL-77', 'MEAL-88', 'MEAL-99'];

/** How many muffins or cookies come in a pack. */
export const getPackSize = (barcode: string | undefined): number =>
  barcode && packsOfTwo.includes(barcode) ? 2 : 3;

/**
 * Returns the amounts that a member can have eaten, in muffins or cookies. Starts with the whole pack and
 * ends with 0.
 */
export const getAmounts = (packSize: number): number[] =>
  Array.from({ length: packSize * 2 + 1 }, (_, index) => packSize - index / 2);

/**
 * Whether the member ate too little for results. They need at least a third of the pack at breakfast, and
 * half of it at lunch.
 */
export const isTooLittle = (share: number, mealType: MealType | undefined): boolean =>
  share < (mealType === 'Breakfast' ? 0.333 : 0.5);
