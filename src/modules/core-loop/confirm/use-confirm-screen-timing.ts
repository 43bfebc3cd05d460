import { useEffect, useEffectEvent } from 'react';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { useMealInConfirmation } from '~/shared/in-edit/in-edit';
import { setConfirmScreenLoadedAt } from '~/store/slices/confirm-meal-tracking';
import { selectPhotoCaptureTime } from '~/store/slices/core-loop';
import { useAppSelector } from '~/store/store';

import { createConfirmScreenLoadedEvent } from '../analytics/confirm-events';
import type { MealState } from './meal-state/use-meal-state';

/**
 * Tracks, once per meal, how long it took from the photo until the member could log the meal. Then starts
 * timing how long the member takes to log it.
 */
export function useConfirmScreenTiming(mealState: MealState) {
  const { dispatch } = useMealInConfirmation();
  const capturedAt = useAppSelector(selectPhotoCaptureTime);

  const isComplete =
    mealState.isMealNotIdentified || (mealState.mealExistsWithServings && Boolean(mealState.mealScoreValue));
  const isNews = isComplete && Boolean(capturedAt) && !mealState.confirmMealTracking.confirmScreenLoadedAt;

  const tellLoaded = useEffectEvent(() => {
    const now = Date.now();
    dispatch(setConfirmScreenLoadedAt(now));
    freemiumAnalyticsService.timeEvent('Confirm_Screen_Meal_Submitted');
    freemiumAnalyticsService.track(
      createConfirmScreenLoadedEvent({
        time_since_capture: Math.floor(now - (capturedAt ?? now)),
        is_no_food_detected: mealState.isMealNotIdentified,
        number_of_ingredients: mealState.numberOfIngredients ?? 0,
        number_of_unmatched_ingredients: mealState.unmatchedIngredients.length,
        meal_score: mealState.roundedMealScore,
        image_source: mealState.imageSource,
        quick_swaps_shown: mealState.hasQuickSwaps,
        meal_upf_classification: mealState.mealScore?.upfClassification,
      }),
    );
  });
  useEffect(() => {
    if (isNews) tellLoaded();
  }, [isNews]);
}
