import { readNumber } from '~/utils/quantities';

/** The number of portions that a dish makes, or that the member ate. Can be a string. */
export type Portions = number | string | null | undefined;

/** Returns the number of portions, or 1 if it is missing or isn't a number. */
export function readPortions(portions: Portions): number {
  const count = readNumber(portions ?? 1);
  return Number.isNaN(count) ? 1 : count;
}

interface DishPortions {
  serves?: Portions;
  serves_eaten?: Portions;
}

/**
 * Returns the amount in the whole dish, calculated from the amount that the member ate. Zero portions count
 * as 1.
 */
export const scaleToDish = (eaten: number, { serves, serves_eaten }: DishPortions): number =>
  (eaten * (readPortions(serves) || 1)) / (readPortions(serves_eaten) || 1);
