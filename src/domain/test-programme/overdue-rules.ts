import { addMinutes, isAfter, isPast, isToday, set } from 'date-fns';

import type { MealType } from '~/domain/meal/meal-type';
import {
  bloodDependentMealType,
  bloodMinutesFromDependentMealType,
  type TimeAfterBreakfast,
} from '~/domain/set-meals/blood-test-times';
import { findTimeAfterSetMeal, type LoggedMeal } from '~/domain/set-meals/logged-set-meals';
import {
  setMealDependentMealType,
  setMealMinutesFromDependentMealType,
} from '~/domain/set-meals/set-meal-config';

import { ParticipantEventKey } from './participant-event-keys';
import { findEvent, type ParticipantEvent } from './participant-events';

/**
 * The deadline of a task, set meal or blood test: a clock time, or a number of minutes after an event or a set meal. With
 * `id` alone, the deadline is the end of the day.
 */
export interface OverdueRule {
  id: '';
  /** With `minute`, a clock time of the day. */
  hour?: number;
  minute?: number;
  /** Counted from the event `eventType`, or from the start of the set meal `dependantMealType`. */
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

const afterSetMeal = (
  dependantMealType: MealType | undefined,
  minutesFrom: number | undefined,
): OverdueRule | undefined => dependantMealType && { id: '', minutesFrom, dependantMealType };

/** Returns `undefined` for the first meal of the day: it has no deadline. */
export const getSetMealOverdueRule = (context: string): OverdueRule | undefined =>
  afterSetMeal(setMealDependentMealType(context), setMealMinutesFromDependentMealType(context));

/** Returns `undefined` for blood that is taken before breakfast: it has no deadline. */
export const getBloodTestOverdueRule = (time: TimeAfterBreakfast): OverdueRule | undefined =>
  afterSetMeal(bloodDependentMealType(time), bloodMinutesFromDependentMealType(time));

/** Returns `undefined` if the rule has no event, or the event isn't logged. */
export function getDueTimeAfterEvent(
  { eventType, minutesFrom }: OverdueRule,
  events: readonly ParticipantEvent[],
): Date | undefined {
  const event = eventType && minutesFrom ? findEvent(events, eventType.key) : undefined;
  return event && minutesFrom ? addMinutes(event.measured_at, minutesFrom) : undefined;
}

function findDeadline(
  rule: OverdueRule,
  events: readonly ParticipantEvent[],
  todaysMeals: readonly LoggedMeal[],
  now: Date,
): Date | undefined {
  const { hour: hours, minute: minutes, minutesFrom, dependantMealType } = rule;
  if (hours !== undefined && minutes !== undefined)
    return set(now, { hours, minutes, seconds: 0, milliseconds: 0 });
  if (!minutesFrom) return undefined;
  return (
    getDueTimeAfterEvent(rule, events) ?? findTimeAfterSetMeal(todaysMeals, dependantMealType, minutesFrom)
  );
}

/** Whether the deadline has passed. False for a rule without a time, and until its event or set meal is logged. */
export function checkOverduePredicate(
  rule: OverdueRule,
  events: readonly ParticipantEvent[],
  todaysMeals: readonly LoggedMeal[],
  now = new Date(),
): boolean {
  const deadline = findDeadline(rule, events, todaysMeals, now);
  return deadline !== undefined && isAfter(now, deadline);
}

/**
 * Whether a set meal or blood test of that day is overdue. On past days, all of them are, and on future days
 * none.
 */
export const isOverdueOnDay = (
  date: Date,
  rule: OverdueRule | undefined,
  todaysMeals: readonly LoggedMeal[],
): boolean =>
  isToday(date) ? rule !== undefined && checkOverduePredicate(rule, [], todaysMeals) : isPast(date);
