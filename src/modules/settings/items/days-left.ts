import { TASK_EDIT_DAY_LIMIT } from '~/domain/test-programme/task-edit-rules';
import '~/translations/en/user-settings';
import { t } from '~/translations/i18n';
import { calendarDaysBetweenTwoDates } from '~/utils/dates';

/** Returns 0 on the first day of the test. Negative after that day, and without a start date. */
export const getDaysUntil = (start: Date | null): number =>
  start ? calendarDaysBetweenTwoDates({ start: new Date(), end: start }) : -1;

/**
 * Returns how many days are left to change answers about the test. `undefined` if there are none, or if the
 * start date isn't known.
 */
export function getEditDaysLeft(daysUntilStart: number, studyDay: number | null): number | undefined {
  if (daysUntilStart > 0) return TASK_EDIT_DAY_LIMIT + daysUntilStart;
  const daysLeft = studyDay ? TASK_EDIT_DAY_LIMIT - studyDay + 1 : 0;
  return daysLeft > 0 ? daysLeft : undefined;
}

export const describeDaysLeft = (count: number | undefined) =>
  count === undefined ? undefined : t('user-settings.day-left', { count });
