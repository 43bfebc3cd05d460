import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { findEvent, type ParticipantEvent } from '~/domain/test-programme/participant-events';

import { calculateTaskRelativeDueDate } from './due-dates';
import { remindAt, remindOfEach } from './remind';
import { getReminderContent } from './reminder-content';

const { BoxScanned, TaskSelectStartDate } = ParticipantEventKey;

/** Returns reminders to choose a test day, three and six days after the kit was scanned. */
export function calculateTaskRelativeReminderInputs(events: readonly ParticipantEvent[]) {
  if (findEvent(events, TaskSelectStartDate)) return [];
  return remindOfEach([3, 6], (days) => {
    const date = calculateTaskRelativeDueDate({ days }, BoxScanned, events);
    if (!date) return [];
    const place = { path: 'open-timeline-task', event_key: TaskSelectStartDate } as const;
    return [remindAt(date, getReminderContent('select-study-start-date'), place)];
  });
}
