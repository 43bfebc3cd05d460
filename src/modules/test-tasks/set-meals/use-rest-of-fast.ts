import { addMinutes, isBefore } from 'date-fns';
import { useState } from 'react';

import { convertSetMealType } from '~/domain/set-meals/set-meal-config';
import { isTooLateFor } from '~/domain/test-programme/test-day';
import { describeFast } from '~/shared/test-programme/set-meals/set-meal-texts';
import { useAppSelector } from '~/store/store';
import '~/translations/en/set-meals';
import '~/translations/en/test-day';
import { t } from '~/translations/i18n';
import { getDateFromLocalDate } from '~/utils/dates';
import { PrettyDisplayTime } from '~/utils/display-time';

import { useSetMealDetails } from './use-set-meal-details';

/** Whoever logs the meal no later has all of the fast before them. */
const SOON_MINUTES = 30;

/** What is left of the fast, which counts from the first bite. */
export function useRestOfFast() {
  const { setMealConfig, setMealToEdit } = useSetMealDetails();
  // Once the meal is logged, it has the time itself.
  const eatenAt = useAppSelector((state) => state.task.selectedMeasurementTime) ?? setMealToEdit?.start_at;
  const [now] = useState(() => new Date());
  const minutes = setMealConfig?.fasting_period;
  const fast = { isOver: false, body: 'set-meals.fasting-info-body' } as const;
  if (!minutes) return { ...fast, title: '' };
  const { date, set_meal_type: mealType } = setMealConfig;
  if (eatenAt && isTooLateFor(convertSetMealType(mealType), getDateFromLocalDate(date), eatenAt))
    return { title: t('test-day.over.title'), body: 'test-day.over.body', isOver: true } as const;
  if (!eatenAt || isBefore(now, addMinutes(eatenAt, SOON_MINUTES)))
    return { ...fast, title: describeFast(minutes) };
  const end = addMinutes(eatenAt, minutes);
  if (isBefore(end, now))
    return { title: t('set-meals.fast-over'), body: 'set-meals.fast-over-body', isOver: true } as const;
  return { ...fast, title: t('set-meals.fast-until', { time: PrettyDisplayTime(end) }) };
}
