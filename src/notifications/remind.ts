import { isBefore } from 'date-fns';

import { getUrlFromDeepLink, type DeepLink } from '~/utils/deep-links';

import type { getReminderContent } from './reminder-content';
import type { ReminderRequest } from './reschedule-reminders';

/** Returns a reminder for this time. A tap on it opens `place`, or just the app if `place` is missing. */
export const remindAt = (
  date: Date,
  content: ReturnType<typeof getReminderContent>,
  place?: DeepLink,
): ReminderRequest => ({
  content: place ? { ...content, data: { link: getUrlFromDeepLink(place) } } : content,
  trigger: { date },
});

/** Returns the future reminders of all entries. Skips entries for which `getReminders` throws. */
export function remindOfEach<Entry>(
  entries: readonly Entry[],
  getReminders: (entry: Entry) => readonly ReminderRequest[],
): ReminderRequest[] {
  const now = new Date();
  const readReminders = (entry: Entry) => {
    try {
      return getReminders(entry);
    } catch {
      return [];
    }
  };
  return entries.flatMap(readReminders).filter(({ trigger }) => !isBefore(trigger.date, now));
}
