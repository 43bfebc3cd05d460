import { isBefore, startOfToday } from 'date-fns';

import type { EatenSetMeal, LoggedMeal } from '~/domain/set-meals/logged-set-meals';
import type { SetMealConfig } from '~/domain/set-meals/set-meal-config';

import { findBlockAndDay } from './block-days';
import { getBloodTestsData, type BloodSpotCard } from './blood-tests-of-day';
import { getOverdueTaskKeys } from './overdue-tasks';
import { isBloodSugarExperiment, ParticipantEventKey } from './participant-event-keys';
import { getSetMealsData } from './set-meals-of-day';
import { BloodTestType, type StudyBloodTest } from './study';
import type { MemberProgramme } from './tasks-of-day';
import { hasTestBegun } from './test-day';

/** One thing that a day asks of the member. */
export type Asked<Meal extends LoggedMeal = LoggedMeal> =
  | { kind: 'task'; key: string; isOverdue?: boolean }
  | { kind: 'fast before experiment'; key: string }
  | { kind: 'blood test'; test: StudyBloodTest; isOverdue?: boolean }
  | { kind: 'set meal' | 'fast after set meal'; setMeal: SetMealConfig; isOverdue?: boolean }
  | { kind: 'fast under way'; eaten: EatenSetMeal<Meal> };

interface Day<Meal extends LoggedMeal> {
  programme: MemberProgramme;
  date: Date;
  /** The tasks that the programme has for the day and that aren't done, as `getTaskKeysOnDate` finds them. */
  incomplete: readonly string[];
  /** Of the day. */
  setMeals: readonly SetMealConfig[];
  /** Of all days. */
  bloodTests: readonly StudyBloodTest[];
  /** Takes blood with the collection device, and not on cards. */
  hasDevice: boolean;
  /** It was the test day, and can't be any more. */
  isPutOff: boolean;
  /** What was eaten on the day, and all blood that was ever taken; nothing while that isn't known. */
  done?: { meals: readonly Meal[]; cards: readonly BloodSpotCard[] };
}

const { RetestLogYourMeals, TaskPrepareForBloodTestTasso, TaskReturnBloodSample } = ParticipantEventKey;

/** All that a day asks of the member, its tasks apart from the meals and blood tests of the test. */
export function getAskedOfDay<Meal extends LoggedMeal>(day: Day<Meal>) {
  const { programme, date, done, isPutOff } = day;
  const meals = done?.meals ?? [];
  const bloodTests = getBloodTestsData(done ? day.bloodTests : [], done?.cards ?? [], meals, date);
  const { dayInBlock } = findBlockAndDay(programme, date);
  const setMeals = getSetMealsData(day.setMeals, meals, { dayInBlock, date });

  // Whoever took no blood on their test day has none to return. That of a retest has no records, and a blood spot card may
  // be in the post before it was logged, which takes a picture of it.
  const hasBlood = !day.hasDevice || done?.cards.length !== 0 || programme.findTests(date).activeTestConfig;
  const overdue = getOverdueTaskKeys(programme, date, meals)
    .filter((key) => hasBlood || key !== TaskReturnBloodSample)
    // Whoever logs meals does so without opening their task, too.
    .filter((key) => meals.length === 0 || key !== RetestLogYourMeals);
  const isBloodTaken =
    done !== undefined &&
    ![...bloodTests.incompleteBloodTests, ...bloodTests.overdueBloodTests].some(
      (test) => test.blood_test_type === BloodTestType.TASSO,
    );
  function isOver(key: string): boolean {
    if (key === TaskReturnBloodSample) return isPutOff && bloodTests.completedBloodTests.length === 0;
    // Nobody gets ready for a blood test that is taken, or can't be taken any more.
    return (
      key === TaskPrepareForBloodTestTasso && (isBloodTaken || isPutOff || isBefore(date, startOfToday()))
    );
  }
  const tasks: Asked<Meal>[] = [
    ...day.incomplete
      .filter((key) => !isOver(key))
      .flatMap((key): Asked<Meal>[] => [
        ...(overdue.includes(key) ? [] : [{ kind: 'task', key } as const]),
        ...(isBloodSugarExperiment(key) ? [{ kind: 'fast before experiment', key } as const] : []),
      ]),
    ...overdue.map((key) => ({ kind: 'task', key, isOverdue: true }) as const),
  ];

  const toMeals = (ofDay: readonly SetMealConfig[], isOverdue?: boolean): Asked<Meal>[] => [
    ...ofDay.map((setMeal) => ({ kind: 'set meal', setMeal, isOverdue }) as const),
    ...ofDay
      .filter((setMeal) => setMeal.fasting_period > 0)
      .map((setMeal) => ({ kind: 'fast after set meal', setMeal, isOverdue }) as const),
  ];
  const tests: Asked<Meal>[] = [
    ...bloodTests.incompleteBloodTests.map((test) => ({ kind: 'blood test', test }) as const),
    ...toMeals(setMeals.incompleteSetMeals),
    ...setMeals.fastingSetMealDetails.map((eaten) => ({ kind: 'fast under way', eaten }) as const),
    ...toMeals(setMeals.overdueSetMeals, true),
    ...bloodTests.overdueBloodTests.map((test) => ({ kind: 'blood test', test, isOverdue: true }) as const),
  ];
  // Of a test that needs another day only its next meal is left, which says so: else members would fast or take blood.
  const nextMeal = hasTestBegun(date, meals) ? 'l' : 'b';
  const isNextMeal = (one: Asked) => one.kind === 'set meal' && one.setMeal.set_meal_type === nextMeal;
  return { tasks, tests: isPutOff ? tests.filter((one) => isNextMeal(one)) : tests };
}
