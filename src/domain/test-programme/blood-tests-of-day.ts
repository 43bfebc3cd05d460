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

/** What the member recorded of a blood test that they took. */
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

/** Whether the member's results rest on it: research keeps the blood of its own tests. */
export const isForResults = ({ blood_test_type }: BloodSpotCard): boolean =>
  blood_test_type !== BloodTestType.NIGHTINGALE;

export type CompletedBloodTest = BloodSpotCard & { blood_test_type: BloodTestType };

/** Known once the set meal is logged from which the test counts. */
export const calculateBloodTestDueTime = (
  time: TimeAfterBreakfast,
  todaysMeals: readonly LoggedMeal[],
): Date | undefined =>
  findTimeAfterSetMeal(todaysMeals, bloodDependentMealType(time), bloodMinutesFromDependentMealType(time));

/** Sorts out the blood tests of a day by the cards that were recorded on it, or in the night after it. */
export function getBloodTestsData(
  studyTests: readonly StudyBloodTest[],
  cards: readonly BloodSpotCard[],
  todaysMeals: readonly LoggedMeal[],
  date: Date,
) {
  const cardsOfDay = cards.filter((card) => isSameDay(card.measured_at, date));
  const todo = studyTests.filter(({ date: dateOfTest, time_after_breakfast: time }) => {
    const day = getDateFromLocalDate(dateOfTest);
    // What falls due around midnight stands on the new day's list, too.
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

/** Of a day's tests without a card, the one that fell due last or, before any did, the first to come. */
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
