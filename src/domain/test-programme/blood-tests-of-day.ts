import { isPast, isSameDay, isToday } from 'date-fns';

import {
  bloodDependentMealType,
  bloodMinutesFromDependentMealType,
  type TimeAfterBreakfast,
} from '~/domain/set-meals/blood-test-times';
import { findTimeAfterSetMeal, type LoggedMeal } from '~/domain/set-meals/logged-set-meals';
import { getDateFromLocalDate } from '~/utils/dates';

import { getBloodTestOverdueRule, isOverdueOnDay } from './overdue-rules';
import { BloodTestType, type StudyBloodTest } from './study';
import { isOnTestDay } from './test-day';

/** The record of a blood test that the member took. */
export interface BloodSpotCard {
  id: string;
  measured_at: string;
  measured_at_tz: string;
  blood_spot_card_type: TimeAfterBreakfast;
  blood_test_type?: BloodTestType | null;
  barcode?: string | null;
  spots_photo?: { id: string } | null;
  barcode_photo?: { id: string } | null;
}

/** False for research blood tests: the member's results don't need them. */
export const isForResults = ({ blood_test_type }: BloodSpotCard): boolean =>
  blood_test_type !== BloodTestType.NIGHTINGALE;

export type CompletedBloodTest = BloodSpotCard & { blood_test_type: BloodTestType };

/** Returns `undefined` for blood that is taken before breakfast, and until the set meal before the test is logged. */
export const calculateBloodTestDueTime = (
  time: TimeAfterBreakfast,
  todaysMeals: readonly LoggedMeal[],
): Date | undefined =>
  findTimeAfterSetMeal(todaysMeals, bloodDependentMealType(time), bloodMinutesFromDependentMealType(time));

/** Splits the blood tests of a day by their cards. Cards of the night after the test day count as well. */
export function getBloodTestsData(
  studyTests: readonly StudyBloodTest[],
  cards: readonly BloodSpotCard[],
  todaysMeals: readonly LoggedMeal[],
  date: Date,
) {
  const cardsOfDay = cards.filter((card) => isSameDay(card.measured_at, date));
  const todo = studyTests.filter(({ date: dateOfTest, time_after_breakfast: time }) => {
    const day = getDateFromLocalDate(dateOfTest);
    // After midnight, blood tests of the test day are on the new day's list as well.
    const isAskedFor = isSameDay(day, date) || (time > 0 && isToday(date) && isOnTestDay(day));
    const isOfTest = (card: BloodSpotCard) =>
      card.blood_spot_card_type === time && isOnTestDay(day, card.measured_at);
    return isAskedFor && !cards.some(isOfTest);
  });
  const isLate = (test: StudyBloodTest) =>
    isOverdueOnDay(date, getBloodTestOverdueRule(test.time_after_breakfast), todaysMeals);
  return {
    completedBloodTests: cardsOfDay.map((card): CompletedBloodTest => {
      const test = studyTests.find((one) => one.time_after_breakfast === card.blood_spot_card_type);
      return {
        ...card,
        blood_test_type: card.blood_test_type ?? test?.blood_test_type ?? BloodTestType.TASSO,
      };
    }),
    incompleteBloodTests: todo.filter((test) => !isLate(test)),
    overdueBloodTests: todo.filter(isLate),
  };
}

/** Returns the blood test that fell due last and has no card. If none is due yet, returns the first one of the day. */
export function findDueBloodTest(
  studyTests: readonly StudyBloodTest[],
  cards: readonly BloodSpotCard[],
  todaysMeals: readonly LoggedMeal[],
  date: Date,
): StudyBloodTest | undefined {
  const { overdueBloodTests, incompleteBloodTests } = getBloodTestsData(studyTests, cards, todaysMeals, date);
  const tests = [...overdueBloodTests, ...incompleteBloodTests].sort(
    (one, other) => one.time_after_breakfast - other.time_after_breakfast,
  );
  const isDue = ({ time_after_breakfast: time }: StudyBloodTest) => {
    const dueTime = calculateBloodTestDueTime(time, todaysMeals);
    return time === 0 || (dueTime !== undefined && isPast(dueTime));
  };
  return tests.findLast(isDue) ?? tests[0];
}
