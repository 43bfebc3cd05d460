import type { MeasurementParams } from '~/domain/meal/measurement';
import '~/translations/en/meal-logging';
import { t } from '~/translations/i18n';

import { maximumCaloriesForServing } from './calorie-limits';

/** That of five kilos of oil: nobody puts more of one thing into a meal or a pot. */
const MOST_CALORIES = 45_000;
const MOST_PORTIONS = 100;

/** Why nothing can be made of the amount; nothing where it is one. */
export function refuseAmount({ option, quantity }: MeasurementParams): string | undefined {
  if (quantity === undefined) return t('journal-meal-item-quantity-modal.refusal.missing');
  if (quantity === 0) return t('journal-meal-item-quantity-modal.refusal.nothing');
  const isTooMuch =
    option.unit || option.servingSize
      ? maximumCaloriesForServing({ unit: option.unit, serving_size: option.servingSize, quantity }) >
        MOST_CALORIES
      : quantity > (option.measurementType === 'percentage' ? 100 * MOST_PORTIONS : MOST_PORTIONS);
  return isTooMuch ? t('journal-meal-item-quantity-modal.refusal.too-much') : undefined;
}
