import { isBefore } from 'date-fns';

import { getUrlFromDeepLink, type DeepLink } from '~/utils/deep-links';

import type { getReminderContent } from './reminder-content';
import type { ReminderRequest } from './reschedule-reminders';

/** A reminder at that moment. A tap opens the place; without one, just the app. */
export const remindAt = (
  date: Date,
  content: ReturnType<typeof getReminderContent>,
  place?: DeepLink,
): ReminderRequest => ({
  content: place ? { ...content, data: { link: getUrlFromDeepLink(place) } } : content,
  trigger: { date },
});

/** All reminders of these entries that are still to come. An entry that can't be read has none. */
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
