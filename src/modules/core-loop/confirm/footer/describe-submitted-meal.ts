import type { SubmittedMeal } from '../../analytics/confirm-events';
import { calculateMealDelta } from '../meal-state/meal-changes';
import type { MealState } from '../meal-state/use-meal-state';

/** What is measured of a meal that was logged, among it what the member made of the recognition. */
export function describeSubmittedMeal(
  mealState: MealState,
  tapLocation: SubmittedMeal['tapLocation'],
  isFirstLog: boolean,
): SubmittedMeal {
  const { confirmMealTracking: tracking, mealCalories, roundedMealScore } = mealState;
  const delta = calculateMealDelta({
    score: roundedMealScore,
    calories: mealCalories,
    initialScore: tracking.initialMealScore,
    initialCalories: tracking.initialMealCalories,
  });
  const loadedAt = tracking.confirmScreenLoadedAt;
  return {
    tapLocation,
    titleEdited: mealState.isTitleEdited,
    timeSinceConfirmScreenLoaded: loadedAt ? Date.now() - loadedAt : 0,
    numberOfIngredients: mealState.numberOfIngredients ?? 0,
    numberOfIngredientEdits: mealState.numberOfIngredientEdits,
    mealScoreDelta: delta.score,
    mealCalorieDelta: delta.calories,
    isFirstLog,
    mealScore: roundedMealScore,
    imageSource: mealState.imageSource,
    quickSwapsShown: mealState.hasQuickSwaps,
    mealUpfClassification: mealState.mealScore?.upfClassification,
  };
}
