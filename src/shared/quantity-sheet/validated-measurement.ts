import { useMemo } from 'react';

import type { MeasurementParams } from '~/domain/meal/measurement';
import type { ValidMeasurementParams } from '~/shared/meal-logging/confirmable-serving';
import { useAppSelector } from '~/store/store';

export function validateMeasurementParams({ option, quantity }: Partial<MeasurementParams> = {}):
  ValidMeasurementParams | undefined {
  if (!option || quantity === undefined) return undefined;
  // A dish of which nothing is eaten has no place in a meal, and would swallow whatever is put into it.
  const isPartOfDish = option.measurementType === 'servings' || option.measurementType === 'percentage';
  return isPartOfDish && quantity <= 0 ? undefined : { option, quantity };
}

/** What the member entered, once it is a whole amount. The same object until the amount changes. */
export function useValidatedMeasurementParams(): ValidMeasurementParams | undefined {
  const { option, quantity } =
    useAppSelector((state) => state.confirmableQuantityModal.measurementParams) ?? {};
  return useMemo(() => validateMeasurementParams({ option, quantity }), [option, quantity]);
}
