import { addMinutes, isAfter, set } from 'date-fns';

import { ParticipantEventKey } from './participant-event-keys';
import { findEvent, type ParticipantEvent } from './participant-events';

/** When a task that is not done turns overdue. Without any time it does at the end of its day. */
export interface OverdueRule {
  id: '';
  /** With `minute`, a clock time of the day. */
  hour?: number;
  minute?: number;
  /** Counted from the event named below. */
  minutesFrom?: number;
  eventType?: { key: ParticipantEventKey };
}

const endOfItsDay: OverdueRule = { id: '' };

const taskRules: Readonly<Record<string, OverdueRule>> = {
  [ParticipantEventKey.TaskDescribeYourDiet]: endOfItsDay,
  [ParticipantEventKey.TaskTestBloodSugarSensor]: endOfItsDay,
  [ParticipantEventKey.TaskDoGutHealthTest]: endOfItsDay,
  [ParticipantEventKey.TaskReturnStoolSample]: endOfItsDay,
  [ParticipantEventKey.TaskPrepareForTestDay]: endOfItsDay,
  [ParticipantEventKey.TaskReturnBloodSample]: endOfItsDay,
  [ParticipantEventKey.TaskRemoveBloodSugarSensor]: endOfItsDay,
  [ParticipantEventKey.TaskCompleteHealthAssessment]: endOfItsDay,
  [ParticipantEventKey.TaskTimeGutTransitTime]: endOfItsDay,
  [ParticipantEventKey.SurveyCompleteAdvancedHealthAssessment]: endOfItsDay,
  [ParticipantEventKey.RetestLogYourMeals]: endOfItsDay,
  [ParticipantEventKey.RetestDescribeCurrentDietSurvey]: endOfItsDay,
  [ParticipantEventKey.RetestHealthAssessmentSurvey]: endOfItsDay,
  [ParticipantEventKey.TaskDoBloodTestResearch]: endOfItsDay,
  [ParticipantEventKey.TaskFastBeforeBloodTestResearch]: endOfItsDay,
  [ParticipantEventKey.TaskApplyBloodSugarSensor]: { id: '', hour: 20, minute: 0 },
  [ParticipantEventKey.TaskHydrateBeforeTestDay]: { id: '', hour: 12, minute: 0 },
  [ParticipantEventKey.TaskCheckBloodSugarSensor]: {
    id: '',
    minutesFrom: 60,
    eventType: { key: ParticipantEventKey.TaskApplyBloodSugarSensor },
  },
};

/** A task without a rule is never overdue. */
export const getTaskOverdueRule = (key: string): OverdueRule | undefined => taskRules[key];

/** When a task that is counted from another one becomes due. */
export function getDueTimeAfterEvent(
  { eventType, minutesFrom }: OverdueRule,
  events: readonly ParticipantEvent[],
): Date | undefined {
  const event = eventType && minutesFrom ? findEvent(events, eventType.key) : undefined;
  return event && minutesFrom ? addMinutes(event.measured_at, minutesFrom) : undefined;
}

/** Whether the deadline has passed. A rule without a time has none on the task's own day. */
export function checkOverduePredicate(
  rule: OverdueRule,
  events: readonly ParticipantEvent[],
  now = new Date(),
): boolean {
  const { hour: hours, minute: minutes } = rule;
  const deadline =
    hours === undefined || minutes === undefined
      ? getDueTimeAfterEvent(rule, events)
      : set(now, { hours, minutes, seconds: 0, milliseconds: 0 });
  return deadline !== undefined && isAfter(now, deadline);
}
