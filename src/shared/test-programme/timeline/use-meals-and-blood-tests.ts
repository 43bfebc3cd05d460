import { skipToken } from '@reduxjs/toolkit/query';
import { addDays, isBefore, isSameDay, startOfToday } from 'date-fns';

import type { LoggedMeal } from '~/domain/set-meals/logged-set-meals';
import { getBloodTestsData } from '~/domain/test-programme/blood-tests-of-day';
import { DAYS_TO_CATCH_UP, type StudyTests } from '~/domain/test-programme/late-tests';
import { getSetMealsData, type SetMealsOfDay } from '~/domain/test-programme/set-meals-of-day';
import { useGetMealsForDateRangeQuery } from '~/services/journal/endpoints';
import type { ServerMeal } from '~/services/journal/types';
import { useGetBloodSpotCardsQuery } from '~/services/monolith/blood-spot-cards';
import { getDateFromLocalDate } from '~/utils/dates';

import { useStudyTests } from './study-tests';
import { useViewingContentBlockAndDayInBlock } from './use-content-blocks';

export const getSetMealsOfDate = ({ set_meals = [] }: StudyTests, date: Date) =>
  set_meals.filter((setMeal) => isSameDay(getDateFromLocalDate(setMeal.date), date));

/** The set meals of a day, by what has become of them. */
export function useSetMeals(date: Date, todaysMeals: readonly ServerMeal[] = []): SetMealsOfDay<ServerMeal> {
  const setMeals = getSetMealsOfDate(useStudyTests(), date);
  const { dayInBlock } = useViewingContentBlockAndDayInBlock(date);
  const isPast = isBefore(date, startOfToday()) && setMeals.length > 0;
  const { data: laterMeals } = useGetMealsForDateRangeQuery(
    isPast ? { from: addDays(date, 1), to: addDays(date, DAYS_TO_CATCH_UP) } : skipToken,
  );
  // Until they are there, nobody can tell which set meals were caught up on.
  const known = isPast && !laterMeals ? [] : setMeals;
  return getSetMealsData(known, [...todaysMeals, ...(laterMeals ?? [])], { dayInBlock, date });
}

/** The blood tests of a day, by what has become of them. */
export function useTodayBloodTests(date: Date, todaysMeals: readonly LoggedMeal[]) {
  const { data: cards } = useGetBloodSpotCardsQuery();
  const { blood_tests: studyTests = [] } = useStudyTests();
  // Until the cards are there, nobody can tell which tests are done: one that is would be asked for again.
  return getBloodTestsData(cards ? studyTests : [], cards ?? [], todaysMeals, date);
}
