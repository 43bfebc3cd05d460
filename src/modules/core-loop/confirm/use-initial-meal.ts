import { useEffect } from 'react';

import { stopKivActiveSpan } from '~/platform/crash-reports/spans';
import { useMealInConfirmation } from '~/shared/in-edit/in-edit';
import { setInitialConfirmMeal } from '~/store/slices/confirm-meal-tracking';

import type { MealState } from './meal-state/use-meal-state';

/** Remembers the meal as the member first saw it whole, against which later changes are counted. */
export function useInitialMeal(mealState: MealState) {
  const { dispatch } = useMealInConfirmation();
  const { meal, mealName, roundedMealScore, mealCalories, isMealNotIdentified } = mealState;
  const { initialMealServings, initialMealScore } = mealState.confirmMealTracking;
  const isRemembered = initialMealServings !== undefined && Boolean(initialMealScore);

  useEffect(() => {
    if (isRemembered || !meal || mealName === undefined) return;
    const servings = meal.dishes?.[0]?.servings ?? [];
    const isScored = servings.length > 0 && roundedMealScore !== 0 && mealCalories !== 0;
    if (!isMealNotIdentified && !isScored) return;
    dispatch(setInitialConfirmMeal({ servings, mealName, mealScore: roundedMealScore, mealCalories }));
    stopKivActiveSpan('meal-recognition');
    // No span has this name, so that all that are still open end.
    stopKivActiveSpan('wrapper');
  }, [dispatch, isRemembered, meal, mealName, roundedMealScore, mealCalories, isMealNotIdentified]);
}
