import { useCallback } from 'react';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { Meal } from '~/domain/meal/meal';
import type { ServerMeal } from '~/services/journal/types';
import { viewSavedMeal } from '~/shared/meal-logging/view-saved-meal';
import { useIsInMealLoggingFlow } from '~/shared/search-stack/search-stack-context';
import { useNavigateToAddMeal } from '~/shared/search-stack/use-navigate-to-add-meal';
import { onRecentMealSelected } from '~/store/slices/meal-logging';
import { useAppDispatch } from '~/store/store';
import { useAppNavigation } from '~/utils/navigation';

/**
 * Returns a function that handles the press on a recent meal. While a meal is being logged, it adds a copy of
 * the recent one. Otherwise it opens the recent meal.
 */
export function useOnRecentMealSelected() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const isInMealLoggingFlow = useIsInMealLoggingFlow();
  const navigateToAddMeal = useNavigateToAddMeal();

  return useCallback(
    (meal: ServerMeal) => {
      if (!isInMealLoggingFlow) {
        dispatch(viewSavedMeal(meal));
        navigation.push('SearchStack', {
          screen: 'AddMeal',
          params: { resetMealTimeOnDismiss: true },
          flow: 'meal-logging',
        });
        return;
      }
      const copy = Meal.cloneMeal(meal).serialize();
      dispatch(onRecentMealSelected(copy));
      analyticsService.track({
        type: 'item_added',
        source: 'recents',
        parentType: 'meal',
        itemType: 'meal',
        itemId: copy.id,
        swapped: false,
        highCalorieCheckStatus: 'skipped',
      });
      navigateToAddMeal();
    },
    [dispatch, navigation, isInMealLoggingFlow, navigateToAddMeal],
  );
}
