import { addDays, set, type DateValues } from 'date-fns';

import { Cohort } from '~/domain/test-programme/study';
import { typicalDietLoggingDays } from '~/domain/test-programme/timeline';

import { remindAt, remindOfEach } from './remind';
import { getReminderContent, type ReminderKey } from './reminder-content';

interface DailyReminder {
  /** The test day is day 1, and the day before it day -1. */
  day: number;
  time: DateValues;
  content: ReminderKey;
}

/**
 * Returns the reminders of the first days of the programme: to log the usual diet, and about what comes next.
 */
export function calculateDailyReminderInputs(
  studyStart: Date | null,
  cohort: Cohort | undefined,
  isSensorOn: boolean,
) {
  if (!studyStart || !cohort) return [];
  const isNS = cohort === Cohort.NS;
  const reminders: DailyReminder[] = typicalDietLoggingDays().map((day) => ({
    day,
    time: { hours: 10, minutes: 45 },
    content: isNS ? 'log-typical-diet-ns' : 'log-typical-diet',
  }));
  reminders.push({ day: 1, time: { hours: 20 }, content: 'testing-overview-typical-diet' });
  if (!isNS && isSensorOn)
    reminders.push({ day: 4, time: { hours: 20 }, content: 'testing-overview-blood-sugar-experiments' });

  return remindOfEach(reminders, ({ day, time, content }) => [
    remindAt(set(addDays(studyStart, day > 0 ? day - 1 : day), time), getReminderContent(content, { day }), {
      path: 'open-screen',
      screen_name: 'JournalScreen',
    }),
  ]);
}
