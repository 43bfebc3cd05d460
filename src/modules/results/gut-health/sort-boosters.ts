import type { Food } from '~/domain/meal/food';

/** Sorts foods that no earlier test has recommended first. Within each group, the best scores come first. */
export function sortNewBoostersFirst(foods: readonly Food[], earlierIds: readonly string[]): Food[] {
  const isKnown = ({ id }: Food) => Number(earlierIds.includes(id));
  return [...foods].sort(
    (one, other) => isKnown(one) - isKnown(other) || (other.score ?? 0) - (one.score ?? 0),
  );
}
