import { useCallback, useEffect, useState } from 'react';

import type { MeasurementOption } from '~/domain/meal/measurement';
import { useAppDispatch } from '~/store/store';

import { getFoodMeasurementOptions } from './get-food-measurement-options';

/** The ways of measuring a food; absent when they can't be had. */
export function useMeasurementOptions(foodId: string) {
  const dispatch = useAppDispatch();
  const [state, setState] = useState<{ isLoading: boolean; options?: MeasurementOption[] }>({
    isLoading: true,
  });

  useEffect(() => {
    if (!state.isLoading) return;
    let isGone = false;
    dispatch(getFoodMeasurementOptions(foodId))
      .unwrap()
      .then(
        (options) => !isGone && setState({ isLoading: false, options }),
        () => !isGone && setState({ isLoading: false }),
      );
    return () => {
      isGone = true;
    };
  }, [dispatch, foodId, state.isLoading]);

  const tryAgain = useCallback(() => setState({ isLoading: true }), []);
  return { ...state, tryAgain };
}
