import { isSameDay } from 'date-fns';

import type { OverdueRule } from './overdue-rules';
import { ParticipantEventKey } from './participant-event-keys';
import type { ParticipantEvent } from './participant-events';

/** Tasks that can be done again every day. */
export const RecurringEventKeys: readonly string[] = [
  ParticipantEventKey.TaskReflectBiology,
  ParticipantEventKey.TryMoreExperiments,
  ParticipantEventKey.TryMoreExperimentsCPA,
];

export const completedRecurringTask = (
  date: Date,
  key: string,
  events: readonly ParticipantEvent[],
): ParticipantEvent | undefined =>
  events.find((event) => event.event_type === key && isSameDay(event.measured_at, date));

/**
 * Returns the event that completes a task. During a retest, only events of that retest count. Otherwise, only
 * events without a retest count. For recurring tasks, only the day matters.
 */
export function findCompletedEvent(
  key: string,
  events: readonly ParticipantEvent[],
  date: Date,
  testConfigurationId: string | null = null,
): ParticipantEvent | undefined {
  if (RecurringEventKeys.includes(key)) return completedRecurringTask(date, key, events);
  return events.find(
    (event) => event.event_type === key && event.test_configuration_id === testConfigurationId,
  );
}

/** Returns all events for the same action. There are several if the member logged it on two phones. */
export const findDuplicateEvents = (
  { event_type, test_configuration_id, measured_at }: ParticipantEvent,
  events: readonly ParticipantEvent[],
): ParticipantEvent[] =>
  events.filter(
    (event) =>
      event.event_type === event_type &&
      event.test_configuration_id === test_configuration_id &&
      (!RecurringEventKeys.includes(event_type) || isSameDay(event.measured_at, measured_at)),
  );

export const isTaskDone = (...task: Parameters<typeof findCompletedEvent>): boolean =>
  findCompletedEvent(...task) !== undefined;

export const anyOverdueRuleAndIncomplete = (
  rule: OverdueRule | undefined,
  key: string,
  events: readonly ParticipantEvent[],
  date: Date,
  testConfigurationId?: string | null,
): boolean => rule !== undefined && !isTaskDone(key, events, date, testConfigurationId);
