import type { ServingSize } from '~/domain/meal/food';
import type { MeasurementOption, MeasurementParams } from '~/domain/meal/measurement';
import type { Unit } from '~/domain/meal/unit';
import { findMatchingMeasurementOption } from '~/shared/quantity-sheet/default-measurement';
import { DEFAULT_MEASUREMENT_QUANTITY, QUANTITY_INPUT_ALLOW_DECIMAL_PLACES } from '~/utils/quantity-input';
import { ShortedFloatNumber } from '~/utils/quantities';

interface ServingInEdit {
  measurementOptions: readonly MeasurementOption[];
  /** What the serving holds now; nothing of these when the food is yet to be added. */
  servingQuantity?: string;
  servingSize?: ServingSize | null;
  servingUnit?: Unit | null;
}

/** What the quantity sheet starts with: the serving as it is, or one of the first portion. */
export function getDefaultMeasurementParams(serving: ServingInEdit): MeasurementParams | undefined {
  const { measurementOptions: options, servingQuantity = DEFAULT_MEASUREMENT_QUANTITY } = serving;
  const option =
    findMatchingMeasurementOption(options, serving.servingSize, serving.servingUnit) ?? options[0];
  if (!option) return undefined;
  const quantity = ShortedFloatNumber(servingQuantity, {
    decimalPlaces: QUANTITY_INPUT_ALLOW_DECIMAL_PLACES,
  });
  return { option, quantity };
}
