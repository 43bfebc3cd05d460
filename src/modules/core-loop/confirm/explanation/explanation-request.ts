import type { ScoredMeal } from '~/services/scoring/types';
import { getRoundedScore, getScoreRange } from '~/shared/scores/score-range';

/** Returns the request for an explanation of the meal's score, which is rounded as members see it. */
export function generateMealExplanationRequest(
  { meal, showUpfClassification, upfClassification, ...scoring }: ScoredMeal & { score: number },
  { mealId, mealName }: { mealId: string; mealName?: string },
) {
  const score = getRoundedScore(scoring.score);
  return {
    ...scoring,
    meal: meal && { ...meal, name: mealName },
    id: mealId,
    score,
    rank: getScoreRange(score),
    ...(showUpfClassification && { show_upf_classification: true }),
    ...(upfClassification && { upf_classification: upfClassification }),
  };
}
