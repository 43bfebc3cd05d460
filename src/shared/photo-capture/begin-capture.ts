import { startCapture } from '~/store/slices/core-loop-meal-logging';
import type { AppThunk } from '~/store/store';

/**
 * Begins a new meal. Returns what tells whether the member still waits for it: they may have cancelled it, left the
 * camera or captured another one since, and whatever comes then is to be dropped.
 */
export const beginCapture = (): AppThunk<() => boolean> => (dispatch, getState) => {
  const { payload: mealId } = dispatch(startCapture());
  return () => getState().coreLoopMealLogging.capturedMealId === mealId;
};
