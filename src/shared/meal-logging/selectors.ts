import type { RootState } from '~/store/root-reducer';

export const selectMealLoggingScore = (state: RootState) => state.mealLogging.score;
export const selectMealLoggingDishes = (state: RootState) => state.mealLogging.meal?.dishes;

/** The food of the meal that the next one picked will replace. */
export function selectServingToSwap({ mealLogging: { meal, editableInfo } }: RootState) {
  const replacedId = editableInfo?.swapServingId;
  if (!replacedId) return undefined;
  return meal?.dishes.flatMap(({ servings }) => servings).find(({ id }) => id === replacedId);
}

/** The same, for a line that matched no food. */
export function selectUnmatchedServingToSwap({ mealLogging: { meal, editableInfo } }: RootState) {
  const replacedId = editableInfo?.swapUnmatchedServingId;
  if (!replacedId) return undefined;
  return meal?.dishes
    .flatMap(({ unmatched_servings }) => unmatched_servings ?? [])
    .find(({ id }) => id === replacedId);
}
