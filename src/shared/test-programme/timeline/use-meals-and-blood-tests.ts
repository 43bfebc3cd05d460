import { isSameDay } from 'date-fns';

import type { LoggedMeal } from '~/domain/set-meals/logged-set-meals';
import { getBloodTestsData } from '~/domain/test-programme/blood-tests-of-day';
import { getSetMealsData, type SetMealsOfDay } from '~/domain/test-programme/set-meals-of-day';
import type { Study } from '~/domain/test-programme/study';
import type { ServerMeal } from '~/services/journal/types';
import { useGetBloodSpotCardsQuery } from '~/services/monolith/blood-spot-cards';
import { selectBloodTests, usePrimaryStudy } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';
import { getDateFromLocalDate } from '~/utils/dates';

import { useViewingContentBlockAndDayInBlock } from './use-content-blocks';

export const getSetMealsOfDate = (study: Study | undefined, date: Date) =>
  (study?.set_meals ?? []).filter((setMeal) => isSameDay(getDateFromLocalDate(setMeal.date), date));

/** Returns the set meals of a day in three groups: still fasting, incomplete and overdue. */
export function useSetMeals(date: Date, todaysMeals: readonly ServerMeal[] = []): SetMealsOfDay<ServerMeal> {
  const setMeals = getSetMealsOfDate(usePrimaryStudy(), date);
  const { dayInBlock } = useViewingContentBlockAndDayInBlock(date);
  return getSetMealsData(setMeals, todaysMeals, { dayInBlock, date });
}

/** Returns the blood tests of a day in three groups: completed, incomplete and overdue. */
export function useTodayBloodTests(date: Date, todaysMeals: readonly LoggedMeal[]) {
  const { data: cards } = useGetBloodSpotCardsQuery();
  const studyTests = useAppSelector(selectBloodTests) ?? [];
  // Without the cards, completed tests would be listed as incomplete.
  return getBloodTestsData(cards ? studyTests : [], cards ?? [], todaysMeals, date);
}
