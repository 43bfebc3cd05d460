import { useEffect, useRef } from 'react';
import { useStore } from 'react-redux';

import type { RootState } from '~/store/root-reducer';
import { resetMealLogging, selectMealLoggingMeal } from '~/store/slices/core-loop-meal-logging';
import { resetSwaps } from '~/store/slices/current-meal-swaps';
import { CoreLoopScreens, useAppNavigation } from '~/utils/navigation';

/**
 * Lets go of the meal when its screen leaves the stack: once the screen is out of sight, so that it doesn't empty on its
 * way out, and only if no other meal has begun by then.
 */
export function useForgetMeal() {
  const navigation = useAppNavigation();
  const store = useStore<RootState>();
  const leavingMeal = useRef<string>(undefined);

  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data: { action } }) => {
        const target = action?.payload && 'name' in action.payload ? action.payload.name : undefined;
        const mealId = selectMealLoggingMeal(store.getState())?.id;
        leavingMeal.current = target === CoreLoopScreens.Confirm ? undefined : mealId;
      }),
    [navigation, store],
  );
  useEffect(
    () => () => {
      if (!leavingMeal.current) return;
      if (selectMealLoggingMeal(store.getState())?.id !== leavingMeal.current) return;
      store.dispatch(resetMealLogging());
      store.dispatch(resetSwaps());
    },
    [store],
  );
}
