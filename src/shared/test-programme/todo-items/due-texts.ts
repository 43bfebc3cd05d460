import { formatDistance, isAfter, max, startOfDay } from 'date-fns';

import '~/translations/en/todo';
import { t } from '~/translations/i18n';
import { PrettyDisplayTime } from '~/utils/display-time';
import { CapitalizeString } from '~/utils/format-text';

/**
 * Returns a text such as "About 2 hours overdue", "Overdue" or "Due at 12:15". `undefined` if there is no due
 * time, and nothing is overdue.
 */
export function describeDueTime(
  dueTime: Date | undefined,
  isOverdue: boolean | undefined,
): string | undefined {
  if (!dueTime) return isOverdue ? t('task-descriptors.overdue') : undefined;
  if (!isOverdue) return t('task-descriptors.due-at', { time: PrettyDisplayTime(dueTime) });
  const time = formatDistance(dueTime, new Date(), { includeSeconds: true });
  return t('task-descriptors.time-overdue', { time: CapitalizeString(time) });
}

/**
 * Returns a text such as "Due after 13:00" for a task that needs the blood-sugar sensor. Returns `undefined`
 * if the sensor is ready on this day.
 */
export function describeSensorWait(readyTime: Date | undefined, day = new Date()): string | undefined {
  if (!readyTime) return t('task-descriptors.6-after-sensor');
  if (!isAfter(readyTime, max([startOfDay(day), new Date()]))) return undefined;
  return t('task-descriptors.due-after', { time: PrettyDisplayTime(readyTime) });
}
