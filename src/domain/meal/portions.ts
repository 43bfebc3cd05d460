import { readNumber } from '~/utils/quantities';

/** The portions that a dish makes or that the member ate of it; recipes hold them as texts. */
export type Portions = number | string | null | undefined;

/** One that is absent, or no number, counts as 1. */
export function readPortions(portions: Portions): number {
  const count = readNumber(portions ?? 1);
  return Number.isNaN(count) ? 1 : count;
}

interface DishPortions {
  serves?: Portions;
  serves_eaten?: Portions;
}

/** What the whole dish holds when the member ate this much of it. A dish of no portions counts as one of 1. */
export const scaleToDish = (eaten: number, { serves, serves_eaten }: DishPortions): number =>
  (eaten * (readPortions(serves) || 1)) / (readPortions(serves_eaten) || 1);
