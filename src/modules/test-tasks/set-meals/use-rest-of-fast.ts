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

/** Members who log a meal within this time see how long to fast. Later, they see until when. */
const SHOW_LENGTH_MINUTES = 30;

/**
 * Returns the texts about the fast after a set meal, and whether it is over. The fast begins with the first
 * bite.
 */
export function useRestOfFast() {
  const { setMealConfig, setMealToEdit } = useSetMealDetails();
  // Once the meal is logged, the store no longer contains the time, but the meal does.
  const eatenAt = useAppSelector((state) => state.task.selectedMeasurementTime) ?? setMealToEdit?.start_at;
  const [now] = useState(() => new Date());
  const minutes = setMealConfig?.fasting_period;
  const fast = { isOver: false, body: 'set-meals.fasting-info-body' } as const;
  if (!minutes) return { ...fast, title: '' };
  const { date, set_meal_type: mealType } = setMealConfig;
  if (eatenAt && isTooLateFor(convertSetMealType(mealType), getDateFromLocalDate(date), eatenAt))
    return { title: t('test-day.over.title'), body: 'test-day.over.body', isOver: true } as const;
  if (!eatenAt || isBefore(now, addMinutes(eatenAt, SHOW_LENGTH_MINUTES)))
    return { ...fast, title: describeFast(minutes) };
  const end = addMinutes(eatenAt, minutes);
  if (isBefore(end, now))
    return { title: t('set-meals.fast-over'), body: 'set-meals.fast-over-body', isOver: true } as const;
  return { ...fast, title: t('set-meals.fast-until', { time: PrettyDisplayTime(end) }) };
}
