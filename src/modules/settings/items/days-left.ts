import { TASK_EDIT_DAY_LIMIT } from '~/domain/test-programme/task-edit-rules';
import '~/translations/en/user-settings';
import { t } from '~/translations/i18n';
import { calendarDaysBetweenTwoDates } from '~/utils/dates';

/** Negative once the test has begun, and without a start date. */
export const getDaysUntil = (start: Date | null): number =>
  start ? calendarDaysBetweenTwoDates({ start: new Date(), end: start }) : -1;

/** How much longer the answers of the test can be changed; none when that is over, or not yet known. */
export function getEditDaysLeft(daysUntilStart: number, studyDay: number | null): number | undefined {
  if (daysUntilStart > 0) return TASK_EDIT_DAY_LIMIT + daysUntilStart;
  const daysLeft = studyDay ? TASK_EDIT_DAY_LIMIT - studyDay + 1 : 0;
  return daysLeft > 0 ? daysLeft : undefined;
}

export const describeDaysLeft = (count: number | undefined) =>
  count === undefined ? undefined : t('user-settings.day-left', { count });
