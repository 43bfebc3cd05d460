import { useCallback } from 'react';

import { getMeasurableFood } from '~/shared/food/measurable-food';
import { useLoaded } from '~/shared/quantity-sheet/use-loaded';
import { useAppDispatch } from '~/store/store';
import { getUserCountryLocale } from '~/translations/locale';

const report = { title: 'Core-Loop Error', tags: { module: 'core-loop', feature: 'photo-logging' } };

/** The ways of measuring a food; absent when they can't be had. */
export function useMeasurementOptions(foodId: string) {
  const dispatch = useAppDispatch();
  const load = useCallback(
    () => dispatch(getMeasurableFood({ foodId, country: getUserCountryLocale(), report })),
    [dispatch, foodId],
  );
  const { data, ...state } = useLoaded(load);
  return { ...state, options: data?.options };
}
