import { addHours } from 'date-fns';

import { mealContainsKivFood, type LoggedMeal } from '~/domain/set-meals/logged-set-meals';
import { Cohort } from '~/domain/test-programme/study';
import { newDateWithArgs } from '~/utils/dates';

import { remindAt, remindOfEach } from './remind';
import { getReminderContent } from './reminder-content';

/**
 * Returns reminders to scan the sensor, three hours after each set meal. A Libre 3 sensor doesn't have to be
 * scanned.
 */
export function calculateScanReminderInputs(
  cohort: Cohort | undefined,
  todaysMeals: readonly LoggedMeal[],
  hasLibre3: boolean,
) {
  if (cohort !== Cohort.LL || hasLibre3) return [];
  return remindOfEach(todaysMeals.filter(mealContainsKivFood), ({ start_at }) => [
    remindAt(addHours(newDateWithArgs(start_at), 3), getReminderContent('scan-reminder')),
  ]);
}
