import type { Ingredient } from '~/store/slices/food-in-edit-quantity';

import { ExplanationRefreshReason } from '../../analytics/explainer-events';

/** Points by which a score must change before the old explanation no longer fits. */
const SCORE_SWING = 20;

/** What a meal was like when it was last explained. */
export interface ExplainedMeal {
  score: number;
  ingredients: readonly Ingredient[];
}

/** Why the meal needs an explanation now; nothing while the last one still fits. */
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
