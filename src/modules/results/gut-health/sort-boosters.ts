import type { Food } from '~/domain/meal/food';

/** First the foods that no earlier test has named, then the others; the best of each first. */
export function sortNewBoostersFirst(foods: readonly Food[], earlierIds: readonly string[]): Food[] {
  const isKnown = ({ id }: Food) => Number(earlierIds.includes(id));
  return [...foods].sort(
    (one, other) => isKnown(one) - isKnown(other) || (other.score ?? 0) - (one.score ?? 0),
  );
}
