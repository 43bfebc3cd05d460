import type { MeasurementOption, MeasurementParams } from '~/domain/meal/measurement';
import { findMatchingMeasurementOption } from '~/domain/meal/measurement-options';
import { readPortions } from '~/domain/meal/portions';
import type { Confirmable, RecentFood } from '~/store/slices/confirmable-quantity-modal';
import { DEFAULT_MEASUREMENT_QUANTITY, QUANTITY_INPUT_ALLOW_DECIMAL_PLACES } from '~/utils/quantity-input';
import { CalculateQuantity, readNumber } from '~/utils/quantities';

/** Returns how much of an ingredient the member ate. `quantity` is the amount in the whole dish. */
export const eatenOf = (quantity: number | string, dish: Confirmable['dish']): number =>
  CalculateQuantity({
    quantity: readNumber(quantity),
    serves: readPortions(dish?.serves) || 1,
    servesEaten: readPortions(dish?.serves_eaten) || 1,
    decimalPlaces: QUANTITY_INPUT_ALLOW_DECIMAL_PLACES,
  });

interface Item {
  measurementOptions: readonly MeasurementOption[];
  selectedRecentFood?: RecentFood;
  confirmable?: Confirmable;
}

/**
 * Returns the amount with which the sheet starts. This is the amount of last time, that of the replaced
 * ingredient, or that of the item itself.
 */
export function getDefaultMeasurementParams({
  measurementOptions: options,
  selectedRecentFood: recent,
  confirmable,
}: Item): MeasurementParams | undefined {
  const [first] = options;
  if (!first || !confirmable) return undefined;

  const { dish, serving, servingToReplace: replaced } = confirmable;
  // The last food that was picked from the recent ones may be a different one.
  const ownRecent = recent?.id === serving?.food.id ? recent : undefined;
  const recentOption =
    ownRecent && findMatchingMeasurementOption(options, ownRecent.serving_size, ownRecent.unit);
  if (recentOption) return { quantity: readNumber(ownRecent.quantity), option: recentOption };

  if (replaced && 'quantity' in replaced) {
    const option = findMatchingMeasurementOption(options, replaced.serving_size, replaced.unit);
    if (option) return { quantity: eatenOf(replaced.quantity, dish), option };
  }
  if (serving) {
    const option = findMatchingMeasurementOption(options, serving.serving_size, serving.unit) ?? first;
    // A dish contains the quantity for all its portions. A food that isn't in the dish yet has the eaten
    // quantity.
    const isInDish = dish?.servings.some(({ id }) => id === serving.id);
    return { quantity: isInDish ? eatenOf(serving.quantity, dish) : readNumber(serving.quantity), option };
  }
  const inServings = options.find(({ measurementType }) => measurementType === 'servings');
  const eaten = dish?.serves_eaten;
  if (eaten && inServings) return { quantity: readNumber(eaten), option: inServings };
  return { quantity: DEFAULT_MEASUREMENT_QUANTITY, option: first };
}
