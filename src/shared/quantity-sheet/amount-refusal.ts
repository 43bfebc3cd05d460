import type { MeasurementParams } from '~/domain/meal/measurement';
import '~/translations/en/meal-logging';
import { t } from '~/translations/i18n';

/** Returns why the amount can't be saved, or `undefined` if it can. */
export function getAmountError({
  option: { measurementType },
  quantity,
}: MeasurementParams): string | undefined {
  if (quantity === undefined) return t('journal-meal-item-quantity-modal.refusal.missing');
  // A dish with 0 servings can't be in a meal. A food can have the amount 0.
  const isPartOfDish = measurementType === 'servings' || measurementType === 'percentage';
  return isPartOfDish && quantity === 0 ? t('journal-meal-item-quantity-modal.refusal.nothing') : undefined;
}
