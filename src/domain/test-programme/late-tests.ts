import { addDays, differenceInCalendarDays, isBefore, isSameDay, startOfToday } from 'date-fns';

import { findSetMeal, type LoggedMeal } from '~/domain/set-meals/logged-set-meals';
import { convertSetMealType, type SetMealConfig } from '~/domain/set-meals/set-meal-config';
import { getDateFromLocalDate, getLocalDateFromDate } from '~/utils/dates';

import type { BloodSpotCard } from './blood-tests-of-day';
import { getBreakfastDay } from './sensor';
import type { Study } from './study';

/** What a study asks for on its test days. */
export type StudyTests = Pick<Study, 'set_meals' | 'blood_tests'>;

/** So many days after its own, a set meal still counts. */
export const DAYS_TO_CATCH_UP = 10;

/** From the last test day on, the days on which its meals count, as long as today is one of them. */
export function findDaysToCatchUp({ set_meals = [] }: StudyTests, today = startOfToday()) {
  const before = set_meals.map(({ date }) => date).filter((date) => date < getLocalDateFromDate(today));
  const last = before.sort().at(-1);
  if (!last) return undefined;
  const from = getDateFromLocalDate(last);
  return differenceInCalendarDays(today, from) > DAYS_TO_CATCH_UP
    ? undefined
    : { from, to: addDays(from, DAYS_TO_CATCH_UP) };
}

/** What was done since the test day. */
interface DoneSince {
  meals: readonly (LoggedMeal & { start_at: string })[];
  cards: readonly Pick<BloodSpotCard, 'measured_at' | 'blood_spot_card_type'>[];
  /** Missing while no blood-sugar sensor is on. */
  sensorReadyAt?: Date;
}

/**
 * Once a missed test meal is eaten today, the rest of its test is due today as well, at the times that count from that
 * meal. So is all of a test that had to wait for its sensor until this morning.
 */
export function moveLateTests(tests: StudyTests, done: DoneSince, today = startOfToday()): StudyTests {
  const { set_meals = [], blood_tests = [] } = tests;
  const date = getLocalDateFromDate(today);
  const days = findDaysToCatchUp(tests, today);
  if (!days || set_meals.some((meal) => meal.date === date)) return tests;
  const testDate = getLocalDateFromDate(days.from);

  const eatenBefore = done.meals.filter(({ start_at }) => isBefore(start_at, today));
  const eatenToday = done.meals.filter(({ start_at }) => !isBefore(start_at, today));
  const isEaten = ({ set_meal_type }: SetMealConfig, meals: readonly LoggedMeal[]) =>
    findSetMeal(meals, convertSetMealType(set_meal_type)) !== undefined;
  const missed = set_meals.filter((meal) => meal.date === testDate && !isEaten(meal, eatenBefore));
  const hadToWait =
    isSameDay(getBreakfastDay(days.from, done.sensorReadyAt), today) &&
    set_meals.every((meal) => meal.date !== testDate || missed.includes(meal));
  if (!hadToWait && !missed.some((meal) => isEaten(meal, eatenToday))) return tests;

  const isTaken = (time: number) =>
    done.cards.some(
      ({ blood_spot_card_type, measured_at }) =>
        blood_spot_card_type === time && !isBefore(measured_at, days.from) && isBefore(measured_at, today),
    );
  return {
    set_meals: set_meals.map((meal) => (missed.includes(meal) ? { ...meal, date } : meal)),
    blood_tests: blood_tests.map((test) =>
      test.date === testDate && !isTaken(test.time_after_breakfast) ? { ...test, date } : test,
    ),
  };
}
