import { use, useCallback } from 'react';

import { useAppNavigation } from '~/utils/navigation';

import { FoodsTabContext } from './FoodsTabContext';
import { useIsInMealLoggingFlow } from './search-stack-context';

/**
 * Returns a function that opens the add-meal screen, or goes back to it if it is already open. If the search
 * stack was opened for something other than logging, the meal gets a new stack.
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
