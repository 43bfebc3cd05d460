import { AppException } from '~/utils/app-exception';
import { ShortedFloatNumber } from '~/utils/quantities';

import type { ServingSize } from './food';
import { readPortions, type Portions } from './portions';
import type { Unit } from './unit';

/**
 * A way to enter an amount in a quantity sheet. The first two types are for foods, and the others for
 * recipes.
 */
export type MeasurementOption = { displayName: string } & (
  | { measurementType: 'serving-size'; servingSize: ServingSize; unit?: undefined }
  | { measurementType: 'unit'; unit: Unit; servingSize?: undefined }
  | { measurementType: 'servings' | 'percentage'; servingSize?: undefined; unit?: undefined }
);

export interface MeasurementParams {
  option: MeasurementOption;
  /** Missing if the quantity field contains no number. */
  quantity?: number;
}

interface DishOrRecipe {
  number_of_servings?: number;
  serves?: Portions;
}

/**
 * Returns the portions of a dish, and how many of them were eaten. Returns `undefined` if a number of
 * servings or a percentage is missing.
 */
export function calculateDishQuantity(
  dish: DishOrRecipe,
  { option, quantity }: MeasurementParams,
): { serves: number; serves_eaten: number } | undefined {
  const serves = dish.number_of_servings || readPortions(dish.serves) || 1;
  switch (option.measurementType) {
    case 'unit':
    case 'serving-size':
      return { serves: 1, serves_eaten: 1 };
    case 'servings':
      return quantity === undefined ? undefined : { serves, serves_eaten: quantity };
    case 'percentage':
      if (quantity === undefined) return undefined;
      return { serves, serves_eaten: ShortedFloatNumber((serves * quantity) / 100, { decimalPlaces: 3 }) };
    default:
      throw new AppException(
        `Unable to calculate dish quantity with given measurement option. ${JSON.stringify(option)}`,
      );
  }
}
