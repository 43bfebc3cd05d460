import { useMemo } from 'react';

import type { MeasurementParams } from '~/domain/meal/measurement';
import type { ValidMeasurementParams } from '~/shared/meal-logging/confirmable-serving';
import { useAppSelector } from '~/store/store';

import { getAmountError } from './amount-refusal';

export function validateMeasurementParams({ option, quantity }: Partial<MeasurementParams> = {}):
  ValidMeasurementParams | undefined {
  if (!option || quantity === undefined || getAmountError({ option, quantity })) return undefined;
  return { option, quantity };
}

/**
 * Returns the amount that the member has entered, or `undefined` if it can't be saved. Returns the same
 * object until the amount changes.
 */
export function useValidatedMeasurementParams(): ValidMeasurementParams | undefined {
  const { option, quantity } =
    useAppSelector((state) => state.confirmableQuantityModal.measurementParams) ?? {};
  return useMemo(() => validateMeasurementParams({ option, quantity }), [option, quantity]);
}
