import { addDays, addHours, isToday, set } from 'date-fns';

import { mealContainsKivFoodOfMealType, type LoggedMeal } from '~/domain/set-meals/logged-set-meals';
import type { BlockAndDay } from '~/domain/test-programme/block-days';
import { ContentBlock } from '~/domain/test-programme/content-blocks';
import { newDateWithArgs } from '~/utils/dates';

import { remindAt, remindOfEach } from './remind';
import { getReminderContent } from './reminder-content';

const CURVE_ARTICLE = '1000001';

type TimedMeal = LoggedMeal & { created_at?: string };

/** Returns when today's meals were logged, earliest first. Members may have eaten them at another time. */
const getLoggingTimes = (meals: readonly TimedMeal[]): Date[] =>
  meals
    .flatMap(({ created_at }) => (created_at && isToday(created_at) ? [newDateWithArgs(created_at)] : []))
    .sort((one, other) => Number(one) - Number(other));

interface Member {
  hasLibre3: boolean;
  studyStart: Date | null;
  /** The block and day of the programme today. */
  today: BlockAndDay;
  /** Includes the seconds, as in "08:00:00". */
  breakfastTime?: string;
  todaysMeals: readonly TimedMeal[];
}

/**
 * Returns reminders to look at the blood sugar curve, and to learn what it means. Only for members with a
 * Libre 3 sensor.
 */
export function calculateBloodSugarReminderInputs({
  hasLibre3,
  studyStart,
  today: { contentBlock, dayInBlock },
  breakfastTime = '08:00:00',
  todaysMeals,
}: Member) {
  if (!hasLibre3 || !studyStart) return [];
  const checkCurve = (mealTimes: readonly Date[], hours: number) =>
    remindOfEach(mealTimes.slice(0, 1), (time) => [
      remindAt(addHours(time, hours), getReminderContent('check-blood-sugar-curve-reminder')),
    ]);

  if (contentBlock === ContentBlock.TestDay) {
    const lunches = todaysMeals.filter((meal) => mealContainsKivFoodOfMealType(meal, 'Lunch'));
    return checkCurve(getLoggingTimes(lunches), 3);
  }
  if (contentBlock !== ContentBlock.OneOOne || !dayInBlock || todaysMeals.length === 0) return [];
  const understandCurve = remindOfEach([breakfastTime], (time) => {
    const [hours, minutes = 0] = time.split(':').map(Number);
    const date = set(addDays(studyStart, 2), { hours, minutes: minutes + 15, seconds: 0 });
    const content = getReminderContent('understand-blood-sugar-curve-reminder');
    return [remindAt(date, content, { path: 'open-intercom-article', id: CURVE_ARTICLE })];
  });
  if (dayInBlock === 1) return understandCurve;
  return [...understandCurve, ...checkCurve(getLoggingTimes(todaysMeals), 2)];
}
