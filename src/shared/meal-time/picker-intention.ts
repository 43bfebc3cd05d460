import { differenceInCalendarDays } from 'date-fns';

import { getDefaultMealType } from '~/domain/meal/default-meal-type';
import '~/translations/en/meal-logging';
import { t } from '~/translations/i18n';
import { newDateWithArgs } from '~/utils/dates';
import { formatDateLocale } from '~/utils/format-dates';

/** The reason why the picker for a meal's type and time is open. */
export type MealTimeIntention =
  | 'createNow'
  /** Creates a meal on the day that the diary shows. */
  | 'createOnJournalDate'
  | 'edit'
  | 'edit-unsaved';

export const startsNewMeal = (intention: MealTimeIntention): boolean => !intention.startsWith('edit');

export function getMealTime(
  intention: MealTimeIntention = 'createNow',
  journalDate?: Date,
  mealTime?: string,
): Date {
  const now = new Date();
  if (intention === 'createOnJournalDate' && journalDate) {
    const time = new Date(journalDate);
    time.setHours(now.getHours(), now.getMinutes());
    return time;
  }
  return startsNewMeal(intention) || !mealTime ? now : newDateWithArgs(mealTime);
}

export const getMealType = (intention: MealTimeIntention = 'createNow', mealType?: string): string =>
  (!startsNewMeal(intention) && mealType) || getDefaultMealType();

export function getMealTypePickerTitle(date: Date, intention: MealTimeIntention = 'createNow'): string {
  switch (intention) {
    case 'edit':
      return t('journal-meal-picker-modal.title-edit');
    case 'edit-unsaved':
      return t('journal-meal-picker-modal.title-edit-unsaved');
    case 'createNow':
      return t('journal-meal-picker-modal.title-generic');
    case 'createOnJournalDate':
      return askAboutDay(date);
  }
}

function askAboutDay(date: Date): string {
  const daysAhead = differenceInCalendarDays(date, new Date());
  if (daysAhead === 0) return t('journal-meal-picker-modal.title-today');
  if (daysAhead === 1) return t('journal-meal-picker-modal.title-tomorrow');
  if (daysAhead === -1) return t('journal-meal-picker-modal.title-yesterday');
  const day = { date: formatDateLocale(date, 'EEEE d LLLL') };
  return daysAhead > 0
    ? t('journal-meal-picker-modal.title-future', day)
    : t('journal-meal-picker-modal.title-past', day);
}
