import { addDays, addHours, isFuture, set, startOfDay, subHours, type DateValues } from 'date-fns';

import type { MealType } from '~/domain/meal/meal-type';
import { findSetMeal, mealContainsKivFood, type LoggedMeal } from '~/domain/set-meals/logged-set-meals';
import { getClockTimeIn } from '~/utils/time-zone';

import { findBlockAndDay, type ProgrammeDates } from './block-days';
import { ContentBlock } from './content-blocks';
import { findSensorReadyTime, minimumHoursAfterSensorApplied } from './sensor';

/** Whoever is at it at midnight is still on their test day, for so many hours. */
const HOURS_PAST_MIDNIGHT = 3;

type Moment = Date | string;

/** Without a test day, no test day is over. */
export const isTestDayOver = (day: Date | null, now: Moment = new Date()): boolean =>
  day !== null && day < startOfDay(subHours(now, HOURS_PAST_MIDNIGHT));

/** Whether what is done at that moment belongs to the test of that day. */
export const isOnTestDay = (day: Date, moment: Moment = new Date()): boolean =>
  new Date(moment) >= day && !isTestDayOver(day, moment);

/** The day whose test counts at that moment: its own, or the one before for whoever is still at it. */
export const getTestDate = (studyStart: Date | null, moment: Moment = new Date()): Date =>
  studyStart && isOnTestDay(studyStart, moment) ? studyStart : startOfDay(moment);

/** When a clock showed that time on a day, or in the night that ended it. */
export function atTimeOfTestDay(day: Date, clock: Date): Date {
  const time = { hours: clock.getHours(), minutes: clock.getMinutes(), seconds: clock.getSeconds() };
  const inNight = set(addDays(day, 1), time);
  return isTestDayOver(day, inNight) || isFuture(inNight) ? set(day, time) : inNight;
}

/**
 * From when on it is too late for a test meal: the lunch is due four hours after the breakfast, and its blood two hours
 * after the lunch, before the day ends.
 */
const latestTimes: Readonly<Partial<Record<MealType, DateValues>>> = {
  Breakfast: { hours: 17, minutes: 30 },
  Lunch: { hours: 22 },
};

export const isTooLateFor = (meal: MealType, day: Date, time: Moment): boolean =>
  new Date(time) >= set(day, latestTimes[meal] ?? { hours: 24 });

/**
 * Whether a test meal was eaten too late. After a flight east, the phone shows a later time than when the member ate, so
 * the clock of the place where they ate decides.
 */
const wasEatenTooLate = (meal: MealType, day: Date, { start_at = '', start_at_tz }: LoggedMeal): boolean =>
  isTooLateFor(meal, day, start_at) &&
  (!start_at_tz || isTooLateFor(meal, day, getClockTimeIn(start_at_tz, start_at)));

/** Whether a test meal was eaten in time: whoever has begun goes on, whatever the sensor does. */
export const hasTestBegun = (day: Date, meals: readonly LoggedMeal[]): boolean =>
  meals.some((meal) => mealContainsKivFood(meal) && !wasEatenTooLate('Breakfast', day, meal));

/** Nobody should wait longer for the first food of a day. */
const LATEST_FIRST_FOOD = { hours: 14 };

/** Where a member stands with the test meals of their test day, from morning to night. */
export type TestStage =
  | 'not-today'
  | 'sensor-first'
  | 'sensor-too-late'
  | 'calibrating'
  | 'ready-too-late'
  | 'ready'
  | 'under-way'
  | 'over';

export interface TestDay {
  programme: ProgrammeDates;
  /** Not all kits have one. */
  hasSensor: boolean;
  /** What was eaten on the test day. */
  meals: readonly LoggedMeal[];
}

export function findTestStage({ programme, hasSensor, meals }: TestDay, now = new Date()): TestStage {
  const { events, studyStart: day } = programme;
  if (!day || !isOnTestDay(day, now) || findBlockAndDay(programme, day).contentBlock !== ContentBlock.TestDay)
    return 'not-today';
  if (hasTestBegun(day, meals)) {
    const lunch = findSetMeal(meals, 'Lunch');
    const isTooLate = lunch ? wasEatenTooLate('Lunch', day, lunch) : isTooLateFor('Lunch', day, now);
    return isTooLate ? 'over' : 'under-way';
  }
  if (isTooLateFor('Breakfast', day, now)) return 'over';
  if (!hasSensor) return 'ready';
  const appliedReadyAt = findSensorReadyTime(events);
  const readyAt = appliedReadyAt ?? addHours(now, minimumHoursAfterSensorApplied);
  const isLate = readyAt > set(day, LATEST_FIRST_FOOD);
  if (!appliedReadyAt) return isLate ? 'sensor-too-late' : 'sensor-first';
  if (isLate) return 'ready-too-late';
  return readyAt > now ? 'calibrating' : 'ready';
}

/** Whether the test needs another day. */
export const isPutOff = (stage: TestStage): boolean => stage === 'over' || stage === 'ready-too-late';
