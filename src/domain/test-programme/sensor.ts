import { addHours, getHours, isAfter, setHours, startOfDay } from 'date-fns';

import { mealContainsKivFood, type LoggedMeal } from '~/domain/set-meals/logged-set-meals';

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

/** Whoever begins later takes the blood, which is due six hours after the first test meal, on another day. */
const LATEST_TEST_HOUR = 18;

export const isTooLateToBegin = (time: Date | string | number): boolean => getHours(time) >= LATEST_TEST_HOUR;

/** Whether today is the test day, and hasn't begun with a meal in time: whoever has goes on, whatever the sensor does. */
export function isTestAhead(programme: ProgrammeDates, todaysMeals: readonly LoggedMeal[]): boolean {
  const { contentBlock, dayInBlock } = findBlockAndDay(programme);
  const hasBegun = todaysMeals.some(
    (meal) => mealContainsKivFood(meal) && !isTooLateToBegin(meal.start_at ?? Number.NaN),
  );
  return contentBlock === ContentBlock.TestDay && dayInBlock === 1 && !hasBegun;
}

/** Whether today can't be the test day any more: it is evening, or the breakfast can't wait for the sensor. */
export function isTestPutOff(programme: ProgrammeDates, todaysMeals: readonly LoggedMeal[]): boolean {
  const sensorReadyAt = findSensorReadyTime(programme.events);
  return (
    isTestAhead(programme, todaysMeals) &&
    (isTooLateToBegin(new Date()) || (sensorReadyAt !== undefined && isReadyTooLate(sensorReadyAt)))
  );
}
