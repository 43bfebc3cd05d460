import type { PlainServing } from '~/domain/meal/serving';
import type { Unit } from '~/domain/meal/unit';
import { readNumber } from '~/utils/quantities';

export const perDishCalorieThreshold = 2000;
export const perFoodCalorieThreshold = 1100;

const CALORIES_PER_GRAM_OF_FAT = 9;
/** Assumed for portions of unknown size. */
const CALORIES_PER_PORTION = 600;

/** Weight of each unit in grams, if the food were oil. No food has more calories than oil. */
const gramsOfOil: Record<Unit, number> = {
  g: 1,
  oz: 28.3495,
  ml: 0.92,
  'fl oz': 26.13996,
  'us fl oz': 27.20762,
  pt: 522.80012,
  'us pt': 435.32192,
  'us cup': 217.66096,
  'us tsp': 4.5346064,
  'us tbsp': 13.603856,
};

type Amount = Pick<PlainServing, 'unit' | 'serving_size'> & { quantity: number | string };

/** Returns the most calories that the serving can have. Returns `NaN` for an unknown unit. */
export function maximumCaloriesForServing({ unit, serving_size, quantity }: Amount, factor = 1): number {
  const amount = readNumber(quantity) * factor;
  if (unit) return amount * gramsOfOil[unit] * CALORIES_PER_GRAM_OF_FAT;
  if (!serving_size?.amount) return amount * CALORIES_PER_PORTION;
  const size = readNumber(serving_size.amount);
  return amount * size * gramsOfOil[serving_size.unit] * CALORIES_PER_GRAM_OF_FAT;
}

export const servingIsUnderQuantityThreshold = (serving: Amount, factor?: number): boolean =>
  maximumCaloriesForServing(serving, factor) < perFoodCalorieThreshold;

export const servingsAreUnderQuantityThreshold = (servings: readonly Amount[], factor?: number): boolean =>
  servings.reduce((sum, serving) => sum + maximumCaloriesForServing(serving, factor), 0) <
  perFoodCalorieThreshold;
