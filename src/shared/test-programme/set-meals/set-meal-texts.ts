import type { MealType } from '~/domain/meal/meal-type';
import type { TimeAfterBreakfast } from '~/domain/set-meals/blood-test-times';
import '~/translations/en/blood-test-task';
import '~/translations/en/set-meals';
import { t } from '~/translations/i18n';
import type { TranslationKey } from '~/translations/types';
import { convertNumberToHoursMinutes } from '~/utils/quantities';
import type { SetMealType } from '~/utils/set-meal-type';

const mealTexts: Readonly<Record<SetMealType | MealType, TranslationKey>> = {
  b: 'set-meals.breakfast',
  Breakfast: 'set-meals.breakfast',
  l: 'set-meals.lunch',
  Lunch: 'set-meals.lunch',
  d: 'set-meals.dinner',
  Dinner: 'set-meals.dinner',
  s: 'set-meals.snack',
  Snack: 'set-meals.snack',
};

export const getSetMealString = (type: SetMealType | MealType): string =>
  t(mealTexts[type] ?? 'set-meals.unknown');

export const getSetMealItemString = (isCookies: boolean): string =>
  t(isCookies ? 'set-meals.item-cookies' : 'set-meals.item-muffins');

/** Returns a name such as "Lunch Muffins". */
export const nameSetMeal = (type: SetMealType | MealType, isCookies: boolean): string =>
  t('set-meals.holding-task-complete-title', {
    type: getSetMealString(type),
    item: getSetMealItemString(isCookies),
  });

/** Returns a text such as "Fast for 4 hours". */
export function describeFast(wholeMinutes: number): string {
  const { hours, minutes } = convertNumberToHoursMinutes(wholeMinutes);
  return minutes === 0
    ? t('set-meals.fast-for-hours', { hours })
    : t('set-meals.fast-for-hours-minutes', { hours, minutes });
}

export const TimeAfterBreakfastDescriptionMaps: Readonly<Record<TimeAfterBreakfast, TranslationKey>> = {
  0: 'blood-test-task.task-descriptor-before-breakfast',
  30: 'blood-test-task.task-descriptor-30-mins-after-breakfast',
  60: 'blood-test-task.task-descriptor-1-hour-after-breakfast',
  120: 'blood-test-task.task-descriptor-2-hours-after-breakfast',
  240: 'blood-test-task.task-descriptor-4-hours-after-breakfast',
  300: 'blood-test-task.task-descriptor-5-hours-after-breakfast',
  360: 'blood-test-task.task-descriptor-6-hours-after-breakfast',
};
