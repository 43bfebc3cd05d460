import type { MeasurementParams } from '~/domain/meal/measurement';
import '~/translations/en/meal-logging';
import { t } from '~/translations/i18n';

/** Why nothing can be made of the amount; nothing where it is one. */
export function refuseAmount({
  option: { measurementType },
  quantity,
}: MeasurementParams): string | undefined {
  if (quantity === undefined) return t('journal-meal-item-quantity-modal.refusal.missing');
  // A dish of which nothing is eaten has no place in a meal, and would swallow whatever is put into it.
  const isPartOfDish = measurementType === 'servings' || measurementType === 'percentage';
  return isPartOfDish && quantity === 0 ? t('journal-meal-item-quantity-modal.refusal.nothing') : undefined;
}
