import { addMinutes, differenceInDays, isSameDay, subMinutes } from 'date-fns';

import { mealContainsKivFoodOfMealType, type LoggedMeal } from '~/domain/set-meals/logged-set-meals';
import {
  convertSetMealType,
  setMealDependentMealType,
  setMealMinutesFromDependentMealType,
  type SetMealConfig,
} from '~/domain/set-meals/set-meal-config';
import { findSensorReadyTime } from '~/domain/test-programme/sensor';
import { findTestStage, getBreakfastDueTime, type TestDay } from '~/domain/test-programme/test-day';
import '~/translations/en/notifications';
import '~/translations/en/set-meals';
import { t } from '~/translations/i18n';
import { newDateWithArgs } from '~/utils/dates';
import { PrettyDisplayTime } from '~/utils/display-time';

import { calculateSetMealRelativeDueDate } from './due-dates';
import { remindAt, remindOfEach } from './remind';
import { getReminderContent } from './reminder-content';

const LAST_DAY_AHEAD = 5;
const FIRST_MEAL = 'BREAKFAST_0';

type Member = Omit<TestDay, 'meals'>;

/** Returns `undefined` if the member can't begin the test on that day. */
function getDueDateOfFirstMeal(
  day: Date,
  meals: readonly LoggedMeal[],
  member: Member | undefined,
): Date | undefined {
  const time = getBreakfastDueTime(day);
  const stage = member ? findTestStage({ ...member, meals }, time) : 'ready';
  if (stage === 'calibrating') return findSensorReadyTime(member?.programme.events ?? []);
  return stage === 'ready' ? time : undefined;
}

function getDueDateOfLaterMeal(day: Date, meals: readonly LoggedMeal[], context: string): Date | undefined {
  const mealType = setMealDependentMealType(context);
  const minutes = setMealMinutesFromDependentMealType(context);
  if (!mealType || minutes === undefined) return undefined;
  return calculateSetMealRelativeDueDate(day, minutes, mealType, meals);
}

/**
 * Returns reminders for the set meals of the next days that aren't logged yet. If `member` is given, the
 * reminder of the first meal waits until their new sensor is ready.
 */
export function calculateSetMealReminderInputs(
  studyStart: Date | null,
  setMeals: readonly SetMealConfig[],
  todaysMeals: readonly LoggedMeal[],
  isCookiesSetMeal: boolean,
  member?: Member,
) {
  if (!studyStart) return [];
  const item = t(isCookiesSetMeal ? 'set-meals.item-cookies' : 'set-meals.item-muffins');
  return remindOfEach(setMeals, ({ date, set_meal_type, set_meal_context_type: context }) => {
    const mealType = convertSetMealType(set_meal_type);
    const day = newDateWithArgs(date);
    const daysAhead = differenceInDays(day, new Date());
    // Set meals of another day may belong to a test that was moved.
    const meals = todaysMeals.filter(({ start_at }) => isSameDay(newDateWithArgs(start_at), day));
    const isEaten = meals.some((meal) => mealContainsKivFoodOfMealType(meal, mealType));
    const due =
      context === FIRST_MEAL
        ? getDueDateOfFirstMeal(day, meals, member)
        : getDueDateOfLaterMeal(day, meals, context);
    if (daysAhead < 0 || daysAhead > LAST_DAY_AHEAD || isEaten || !due) return [];

    const values = {
      mealType: mealType.toLowerCase(),
      dueTime: PrettyDisplayTime(due),
      mealItem: item.toLowerCase(),
    };
    const place = { path: 'open-timeline-set-meal', set_meal_type } as const;
    const after = getReminderContent('set-meal-reminder-after', values);
    if (context === FIRST_MEAL) {
      const body = t('notifications.set-meal-reminder-after.body-breakfast');
      return [remindAt(addMinutes(due, 15), { ...after, body }, place)];
    }
    return [
      remindAt(subMinutes(due, 15), getReminderContent('set-meal-reminder-before', values), place),
      remindAt(addMinutes(due, 15), after, place),
    ];
  });
}
