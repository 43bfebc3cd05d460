import { addMinutes, isAfter, set } from 'date-fns';

import type { MealType } from '~/domain/meal/meal-type';
import { findSetMeal, minutesAfterMeal, type LoggedMeal } from '~/domain/set-meals/logged-set-meals';
import {
  setMealDependentMealType,
  setMealMinutesFromDependentMealType,
} from '~/domain/set-meals/set-meal-config';

import { ParticipantEventKey } from './participant-event-keys';
import { findEvent, type ParticipantEvent } from './participant-events';

/** When a task that is not done turns overdue. Without any time it does at the end of its day. */
export interface OverdueRule {
  id: '';
  /** With `minute`, a clock time of the day. */
  hour?: number;
  minute?: number;
  /** Counted from the event or the set meal named below. */
  minutesFrom?: number;
  eventType?: { key: ParticipantEventKey };
  dependantMealType?: MealType;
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

/** A set meal that opens the day waits for nothing, and is never overdue on its day. */
export function getSetMealOverdueRule(context: string): OverdueRule | undefined {
  const dependantMealType = setMealDependentMealType(context);
  if (!dependantMealType) return undefined;
  return { id: '', minutesFrom: setMealMinutesFromDependentMealType(context), dependantMealType };
}

/** When a task that is counted from another one becomes due. */
export function getDueTimeAfterEvent(
  { eventType, minutesFrom }: OverdueRule,
  events: readonly ParticipantEvent[],
): Date | undefined {
  const event = eventType && minutesFrom ? findEvent(events, eventType.key) : undefined;
  return event && minutesFrom ? addMinutes(event.measured_at, minutesFrom) : undefined;
}

function getDeadline(
  rule: OverdueRule,
  events: readonly ParticipantEvent[],
  todaysMeals: readonly LoggedMeal[],
  now: Date,
): Date | undefined {
  const { hour, minute, minutesFrom, eventType, dependantMealType } = rule;
  if (hour !== undefined && minute !== undefined) {
    return set(now, { hours: hour, minutes: minute, seconds: 0, milliseconds: 0 });
  }
  if (!minutesFrom) return undefined;
  if (eventType) return getDueTimeAfterEvent(rule, events);
  const meal = dependantMealType && findSetMeal(todaysMeals, dependantMealType);
  return meal && minutesAfterMeal(meal, minutesFrom);
}

/** Whether the deadline has passed. A rule without a time has none on the task's own day. */
export function checkOverduePredicate(
  rule: OverdueRule,
  events: readonly ParticipantEvent[],
  todaysMeals: readonly LoggedMeal[],
  now = new Date(),
): boolean {
  const deadline = getDeadline(rule, events, todaysMeals, now);
  return deadline !== undefined && isAfter(now, deadline);
}
