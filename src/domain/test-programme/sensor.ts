import { addHours, getHours, isAfter, setHours, startOfDay } from 'date-fns';

import type { MealType } from '~/domain/meal/meal-type';
import { findSetMeal, mealContainsKivFood, type LoggedMeal } from '~/domain/set-meals/logged-set-meals';

import { findBlockAndDay, type ProgrammeDates } from './block-days';
import { ContentBlock } from './content-blocks';
import { ParticipantEventKey } from './participant-event-keys';
import { findEvent, type ParticipantEvent } from './participant-events';

/** A new blood-sugar sensor calibrates that long; its first test and the first set breakfast wait for it. */
export const minimumHoursAfterSensorApplied = 6;

export const getSensorReadyTime = (sensorApplied: ParticipantEvent): Date =>
  addHours(sensorApplied.measured_at, minimumHoursAfterSensorApplied);

/** When the sensor that the member has put on will be ready, or was. */
export function findSensorReadyTime(events: readonly ParticipantEvent[]): Date | undefined {
  const sensorApplied = findEvent(events, ParticipantEventKey.TaskApplyBloodSugarSensor);
  return sensorApplied && getSensorReadyTime(sensorApplied);
}

/** Nobody should wait longer for the first food of a day. */
const LATEST_BREAKFAST_HOUR = 14;

/** Whether the test breakfast can't wait for the sensor on that day. */
export const isReadyTooLate = (sensorReadyAt: Date, day = new Date()): boolean =>
  isAfter(sensorReadyAt, setHours(startOfDay(day), LATEST_BREAKFAST_HOUR));

/** Whether the test breakfast can't wait any more for a sensor that isn't on yet. */
export const isTooLateForSensor = (): boolean =>
  isReadyTooLate(addHours(new Date(), minimumHoursAfterSensorApplied));

/**
 * Blood is due six hours after the test breakfast, and two after the lunch: whoever eats them later takes it on another
 * day.
 */
const latestHours: Partial<Record<MealType, number>> = { Breakfast: 18, Lunch: 22 };

export const isTooLateFor = (meal: MealType, time: Date | string | number): boolean =>
  getHours(time) >= (latestHours[meal] ?? 24);

/** Whether a test meal was eaten in time: whoever has begun goes on, whatever the sensor does. */
export const hasTestBegun = (todaysMeals: readonly LoggedMeal[]): boolean =>
  todaysMeals.some(
    (meal) => mealContainsKivFood(meal) && !isTooLateFor('Breakfast', meal.start_at ?? Number.NaN),
  );

/** Whether today is the day of the test meals. */
export function isTestDay(programme: ProgrammeDates): boolean {
  const { contentBlock, dayInBlock } = findBlockAndDay(programme);
  return contentBlock === ContentBlock.TestDay && dayInBlock === 1;
}

/** Whether today is the test day, and hasn't begun. */
export const isTestAhead = (programme: ProgrammeDates, todaysMeals: readonly LoggedMeal[]): boolean =>
  isTestDay(programme) && !hasTestBegun(todaysMeals);

/** Whether today can't be the test day any more: it is too late for a meal, or the breakfast can't wait for the sensor. */
export function isTestPutOff(programme: ProgrammeDates, todaysMeals: readonly LoggedMeal[]): boolean {
  if (!isTestDay(programme)) return false;
  if (hasTestBegun(todaysMeals))
    return isTooLateFor('Lunch', findSetMeal(todaysMeals, 'Lunch')?.start_at ?? new Date());
  const sensorReadyAt = findSensorReadyTime(programme.events);
  return (
    isTooLateFor('Breakfast', new Date()) || (sensorReadyAt !== undefined && isReadyTooLate(sensorReadyAt))
  );
}
