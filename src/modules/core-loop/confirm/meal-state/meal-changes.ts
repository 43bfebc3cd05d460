import { getRoundedScore } from '~/shared/scores/score-range';
import type { IngredientServing } from '~/store/slices/core-loop-meal-logging';

/** To the nearest ten; a meal without a score has 0. */
export const roundMealScore = (score?: number): number => getRoundedScore(score ?? 0);

interface MealFigures {
  score?: number;
  calories?: number;
  initialScore?: number;
  initialCalories?: number;
}

/** What the member's changes did to the meal. */
export const calculateMealDelta = ({
  score,
  calories = 0,
  initialScore = 0,
  initialCalories = 0,
}: MealFigures) => ({
  score: roundMealScore(score) - initialScore,
  calories: calories - initialCalories,
});

const countChanges = (before: IngredientServing, now: IngredientServing): number =>
  Number(before.quantity !== now.quantity) +
  Number(before.unit !== now.unit) +
  // The quantity sheet always sets a size anew, also when it is the same one.
  Number(before.serving_size !== now.serving_size);

/** A swap, which takes one ingredient away and adds another, is one edit. */
export function calculateIngredientEdits(
  initial: readonly IngredientServing[] | undefined,
  current: readonly IngredientServing[] | undefined,
): number {
  if (!initial || !current) return 0;
  const initialById = new Map(initial.map((serving) => [serving.id, serving]));
  const kept = current.flatMap((now) => {
    const before = initialById.get(now.id);
    return before ? [countChanges(before, now)] : [];
  });
  const added = current.length - kept.length;
  const removed = initial.length - kept.length;
  return Math.max(added, removed) + kept.reduce((sum, changes) => sum + changes, 0);
}
