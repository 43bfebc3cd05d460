import { useMemo } from 'react';

import type { ServerMeal } from '~/services/journal/types';
import type { MealType } from '~/domain/meal/meal-type';
import type { BloodSpotCard } from '~/domain/test-programme/blood-tests-of-day';
import { isTestDayOver } from '~/domain/test-programme/test-day';
import { selectIsCookiesSetMeal } from '~/store/slices/auth-selectors';
import { selectJournalViewingDate } from '~/store/slices/journal';
import type { SelectedBloodTest } from '~/store/slices/task';
import { useAppDispatch, useAppSelector } from '~/store/store';

import { nameSetMeal } from '../set-meals/set-meal-texts';
import { getBloodTestTitle } from '../todo-items/blood-test-items';
import {
  openBloodTest,
  openFast,
  openLoggedMeal,
  openSetMeal,
  loadAndOpenTaskOrLesson,
  sayNotAvailable,
} from './open-journal-items';
import { askIfDoneOn, alertIfTestCannotGoOn } from './test-day-words';

/**
 * Returns the functions that open the items of the diary. Without `date`, items count for the day that the
 * diary shows.
 */
export function useOnJournalItemSelected(date?: Date) {
  const dispatch = useAppDispatch();
  // With a `date`, the component doesn't re-render when the diary shows another day.
  const day = useAppSelector((state) => date ?? selectJournalViewingDate(state));
  const isCookies = useAppSelector(selectIsCookiesSetMeal);
  return useMemo(
    () => ({
      onViewMeal: (meal: ServerMeal) => dispatch(openLoggedMeal(meal)),
      onTaskSelected: (key: string, source: string) =>
        dispatch(loadAndOpenTaskOrLesson(key, source, day)).catch((cause: unknown) => {
          dispatch(sayNotAvailable(cause));
        }),
      onSetMealSelected(mealType: MealType, known?: Parameters<typeof openSetMeal>[2]) {
        const open = () => void dispatch(openSetMeal(mealType, day, known));
        if (known?.setMealToEdit) open();
        else askIfDoneOn(day, nameSetMeal(mealType, isCookies), open);
      },
      onBloodTestSelected(bloodTest: SelectedBloodTest, existingCard?: BloodSpotCard) {
        const open = () => dispatch(openBloodTest(bloodTest, day, existingCard));
        if (existingCard) open();
        else askIfDoneOn(day, getBloodTestTitle(bloodTest.bloodTestType), open);
      },
      onFastingTaskSelected(fastingTime: number, fastEndTime?: Date) {
        if (!fastEndTime && isTestDayOver(day)) alertIfTestCannotGoOn('over');
        else openFast(fastingTime, fastEndTime);
      },
    }),
    [dispatch, day, isCookies],
  );
}
