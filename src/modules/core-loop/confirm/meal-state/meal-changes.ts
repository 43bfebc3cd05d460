import { getRoundedScore } from '~/shared/scores/score-range';
import type { IngredientServing } from '~/store/slices/core-loop-meal-logging';

/** Rounds to the nearest ten. A missing score gives 0. */
export const roundMealScore = (score?: number): number => getRoundedScore(score ?? 0);

interface MealFigures {
  score?: number;
  calories?: number;
  initialScore?: number;
  initialCalories?: number;
}

/** Returns by how much the score and the calories have changed. */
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
  // Compares objects: saving the quantity sheet counts as a change even if the size is still the same.
  Number(before.serving_size !== now.serving_size);

/** Counts the member's edits. A swap counts as one, although it removes one ingredient and adds another. */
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
