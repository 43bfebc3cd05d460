import { startCapture } from '~/store/slices/core-loop-meal-logging';
import type { AppThunk } from '~/store/store';

/**
 * Begins a new meal. Returns a function that says whether the member still waits for it. If they have
 * cancelled, left the camera or taken another photo, ignore all responses.
 */
export const beginCapture = (): AppThunk<() => boolean> => (dispatch, getState) => {
  const { payload: mealId } = dispatch(startCapture());
  return () => getState().coreLoopMealLogging.capturedMealId === mealId;
};
