import type { Ingredient } from '~/store/slices/food-in-edit-quantity';

import { ExplanationRefreshReason } from '../../analytics/explainer-events';

/** A new explanation is loaded when the score has changed by at least this many points. */
const SCORE_SWING = 20;

/** The score and the ingredients of the meal when the last explanation was requested. */
export interface ExplainedMeal {
  score: number;
  ingredients: readonly Ingredient[];
}

/** Returns why the meal needs a new explanation, or `undefined` if the last one still fits. */
export function getRefetchReason(
  score: number | undefined,
  ingredients: readonly Ingredient[],
  last: ExplainedMeal | undefined,
): ExplanationRefreshReason | undefined {
  if (!last) return ExplanationRefreshReason.FirstCall;
  if (score && score - last.score >= SCORE_SWING) return ExplanationRefreshReason.ScoreChangeIncrease;
  if (score && last.score - score >= SCORE_SWING) return ExplanationRefreshReason.ScoreChangeDecrease;
  if (ingredients.length < last.ingredients.length) return ExplanationRefreshReason.IngredientRemoved;
  const knownIds = new Set(last.ingredients.map(({ id }) => id));
  return ingredients.some(({ id }) => !knownIds.has(id))
    ? ExplanationRefreshReason.IngredientChanged
    : undefined;
}
