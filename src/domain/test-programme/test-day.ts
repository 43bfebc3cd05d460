import { addDays, addHours, isFuture, set, startOfDay, subHours, type DateValues } from 'date-fns';

import type { MealType } from '~/domain/meal/meal-type';
import { findSetMeal, mealContainsKivFood, type LoggedMeal } from '~/domain/set-meals/logged-set-meals';
import { getClockTimeIn } from '~/utils/time-zone';

import { findBlockAndDay, type ProgrammeDates } from './block-days';
import { ContentBlock } from './content-blocks';
import { findSensorReadyTime, minimumHoursAfterSensorApplied } from './sensor';

/** The test day ends this many hours after midnight, so that members can finish a late test. */
const HOURS_PAST_MIDNIGHT = 3;

type Moment = Date | string;

/** Whether the night after the test day has ended as well. False if there is no test day. */
export const isTestDayOver = (day: Date | null, now: Moment = new Date()): boolean =>
  day !== null && day < startOfDay(subHours(now, HOURS_PAST_MIDNIGHT));

/** Whether a moment belongs to the test day `day` or to the night after it. */
export const isOnTestDay = (day: Date, moment: Moment = new Date()): boolean =>
  new Date(moment) >= day && !isTestDayOver(day, moment);

/** Returns the test day if the moment belongs to it or to the night after it, and the calendar day otherwise. */
export const getTestDate = (studyStart: Date | null, moment: Moment = new Date()): Date =>
  studyStart && isOnTestDay(studyStart, moment) ? studyStart : startOfDay(moment);

/**
 * Returns a time on the test day `day`, with the clock time of `clock`. Times before 3:00 are in the night
 * after `day`, unless that would be in the future.
 */
export function atTimeOfTestDay(day: Date, clock: Date): Date {
  const time = { hours: clock.getHours(), minutes: clock.getMinutes(), seconds: clock.getSeconds() };
  const inNight = set(addDays(day, 1), time);
  return isTestDayOver(day, inNight) || isFuture(inNight) ? set(day, time) : inNight;
}

/**
 * From these times on, it is too late for a test meal. Lunch is due four hours after breakfast, and the blood test two
 * hours after lunch, before midnight.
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

/** Whether a test meal was eaten in time. Then the test goes on, even if the sensor isn't ready. */
export const hasTestBegun = (day: Date, meals: readonly LoggedMeal[]): boolean =>
  meals.some((meal) => mealContainsKivFood(meal) && !wasEatenTooLate('Breakfast', day, meal));

/** Returns when the test breakfast is due. All other test meals and blood tests follow from it. */
export const getBreakfastDueTime = (day: Date): Date => set(day, { hours: 10, minutes: 30 });

/**
 * If the sensor is ready later than this, the test has to be moved to another day. Otherwise, members would go
 * without food for too long.
 */
const LATEST_FIRST_FOOD = { hours: 14 };

/** The state of the test on the test day. It decides whether the member can eat the next test meal. */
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
  /** Whether the kit has a sensor. */
  hasSensor: boolean;
  /** Meals of the test day. */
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

/** Whether the test has to be moved to another day. */
export const isPutOff = (stage: TestStage): boolean => stage === 'over' || stage === 'ready-too-late';
