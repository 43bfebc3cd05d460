import { use, useCallback } from 'react';

import { useAppNavigation } from '~/utils/navigation';

import { FoodsTabContext } from './FoodsTabContext';
import { useIsInMealLoggingFlow } from './search-stack-context';

/** Returns what opens the add-meal screen, or returns to it where it lies below. */
export function useNavigateToAddMeal({ isPhotoLogging = false } = {}) {
  const navigation = useAppNavigation();
  const isInMealLoggingFlow = useIsInMealLoggingFlow();
  const { railName, railRank, recipeRank, foodsTabSource } = use(FoodsTabContext);
  return useCallback(
    () =>
      navigation.navigate('SearchStack', {
        screen: 'AddMeal',
        params: {
          resetMealTimeOnDismiss: !isInMealLoggingFlow,
          foodsTabContextValues: { railName, railRank, recipeRank, foodsTabSource },
          isPhotoLogging,
        },
        flow: 'meal-logging',
        pop: true,
      }),
    [navigation, isInMealLoggingFlow, railName, railRank, recipeRank, foodsTabSource, isPhotoLogging],
  );
}
