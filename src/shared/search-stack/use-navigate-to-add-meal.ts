import { use, useCallback } from 'react';

import { useAppNavigation } from '~/utils/navigation';

import { FoodsTabContext } from './FoodsTabContext';
import { useIsInMealLoggingFlow } from './search-stack-context';

/**
 * Returns what opens the add-meal screen, or returns to it where it lies below. What was opened for something else than
 * logging stays as it is: the meal gets a stack of its own.
 */
export function useNavigateToAddMeal({ isPhotoLogging = false } = {}) {
  const navigation = useAppNavigation();
  const isInMealLoggingFlow = useIsInMealLoggingFlow();
  const { railName, railRank, recipeRank, foodsTabSource } = use(FoodsTabContext);
  return useCallback(() => {
    const params = {
      resetMealTimeOnDismiss: !isInMealLoggingFlow,
      foodsTabContextValues: { railName, railRank, recipeRank, foodsTabSource },
      isPhotoLogging,
    };
    const target = { screen: 'AddMeal', params, flow: 'meal-logging' } as const;
    if (isInMealLoggingFlow) navigation.navigate('SearchStack', { ...target, pop: true, merge: true });
    else navigation.push('SearchStack', target);
  }, [navigation, isInMealLoggingFlow, railName, railRank, recipeRank, foodsTabSource, isPhotoLogging]);
}
