import { useEffect } from 'react';

import { stopKivActiveSpan } from '~/platform/crash-reports/spans';
import { useMealInConfirmation } from '~/shared/in-edit/in-edit';
import { setInitialConfirmMeal } from '~/store/slices/confirm-meal-tracking';

import type { MealState } from './meal-state/use-meal-state';

/** Remembers the first complete version of the meal, with which later changes are compared. */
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
    // No span has this name, so this call ends all open spans.
    stopKivActiveSpan('wrapper');
  }, [dispatch, isRemembered, meal, mealName, roundedMealScore, mealCalories, isMealNotIdentified]);
}
