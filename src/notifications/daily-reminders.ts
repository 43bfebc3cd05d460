import { addDays, isSameDay, set, type DateValues } from 'date-fns';

import { Cohort } from '~/domain/test-programme/study';
import { typicalDietLoggingDays } from '~/domain/test-programme/timeline';

import { remindAt, remindOfEach } from './remind';
import { getReminderContent, type ReminderKey } from './reminder-content';

interface DailyReminder {
  /** The test day is day 1. */
  day: number;
  time: DateValues;
  content: ReminderKey;
}

interface Member {
  studyStart: Date | null;
  cohort: Cohort | undefined;
  isSensorOn: boolean;
  /** The days of the test meals. Some come late, and nobody eats as usual on them. */
  testDays: readonly Date[];
}

/** What the first days of the programme ask for, and what comes after them. */
export function calculateDailyReminderInputs({ studyStart, cohort, isSensorOn, testDays }: Member) {
  if (!studyStart || !cohort) return [];
  const isNS = cohort === Cohort.NS;
  const dateOf = (day: number) => addDays(studyStart, day - 1);
  const isTestDay = (day: number) => testDays.some((testDay) => isSameDay(testDay, dateOf(day)));
  const reminders = typicalDietLoggingDays()
    .filter((day) => !isTestDay(day))
    .map((day): DailyReminder => {
      const content = isNS ? 'log-typical-diet-ns' : 'log-typical-diet';
      return { day, time: { hours: 10, minutes: 45 }, content };
    });
  reminders.push({ day: 1, time: { hours: 20 }, content: 'testing-overview-typical-diet' });
  if (!isNS && isSensorOn)
    reminders.push({ day: 4, time: { hours: 20 }, content: 'testing-overview-blood-sugar-experiments' });

  return remindOfEach(reminders, ({ day, time, content }) => [
    remindAt(set(dateOf(day), time), getReminderContent(content, { day }), {
      path: 'open-screen',
      screen_name: 'JournalScreen',
    }),
  ]);
}
