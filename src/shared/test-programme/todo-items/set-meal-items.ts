import type { ParticipantEvent } from '~/domain/test-programme/participant-events';
import {
  getFastEnd,
  getSetMealDueTime,
  type EatenSetMeal,
  type LoggedMeal,
} from '~/domain/set-meals/logged-set-meals';
import {
  setMealDependentMealType,
  setMealMinutesFromDependentMealType,
  type SetMealConfig,
} from '~/domain/set-meals/set-meal-config';
import { TodoOrder } from '~/domain/set-meals/todo-order';
import { isTooLateForSensor } from '~/domain/test-programme/sensor';
import '~/translations/en/set-meals';
import '~/translations/en/todo';
import { t } from '~/translations/i18n';
import { getLocalDateFromDate } from '~/utils/dates';
import { PrettyDisplayTime } from '~/utils/display-time';

import { getTaskImage } from '../set-meals/set-meal-images';
import { describeFast, getSetMealItemString, getSetMealString } from '../set-meals/set-meal-texts';
import { task_fast } from '../set-meals/task-images';
import { describeDueTime, describeSensorWait } from './due-texts';
import type { TodoItemData } from './todo-item';

const placeOf = ({ set_meal_context_type }: SetMealConfig) => ({
  dependentMealType: setMealDependentMealType(set_meal_context_type),
  minutesFromDependentMealType: setMealMinutesFromDependentMealType(set_meal_context_type),
});

/** When to eat a set meal that has no due time yet. */
function describeContext({
  setMeal,
  sensorApplied,
  hasSensor = true,
  isPutOff,
}: Pick<SetMealItemOptions, 'setMeal' | 'sensorApplied' | 'hasSensor' | 'isPutOff'>): string {
  switch (setMeal.set_meal_context_type) {
    case 'BREAKFAST_0': {
      if (isPutOff) return t('set-meals.breakfast-another-day');
      const mayWait = hasSensor && setMeal.date === getLocalDateFromDate(new Date());
      if (mayWait && !sensorApplied && isTooLateForSensor()) return t('set-meals.breakfast-sensor-first');
      return (mayWait ? describeSensorWait(sensorApplied) : undefined) ?? t('set-meals.breakfast-0');
    }
    case 'LUNCH_180_POST_BREAKFAST':
      return t('set-meals.lunch-180');
    case 'LUNCH_240_POST_BREAKFAST':
      return t('set-meals.lunch-240');
    default:
      return '';
  }
}

interface SetMealItemOptions {
  setMeal: SetMealConfig;
  todaysMeals: readonly LoggedMeal[];
  /** The event of the blood-sugar sensor's application. */
  sensorApplied?: ParticipantEvent;
  /** Not all kits have one. */
  hasSensor?: boolean;
  /** Its test needs another day. */
  isPutOff?: boolean;
  isOverdue?: boolean;
  isCookies: boolean;
  onPress: () => void;
}

export function mapSetMealsIntoTodoItems(options: SetMealItemOptions): TodoItemData {
  const { setMeal, todaysMeals, isOverdue, isCookies, onPress } = options;
  const type = getSetMealString(setMeal.set_meal_type).toLowerCase();
  const item = getSetMealItemString(isCookies).toLowerCase();
  const due = describeDueTime(getSetMealDueTime(setMeal, todaysMeals), isOverdue);
  return {
    id: `set meal ${setMeal.set_meal_type}`,
    title: t('set-meals.eat-and-log', { type, item }),
    image: getTaskImage(isCookies, setMeal.set_meal_type === 'b'),
    descriptor: [t('tasks.category-label.set-meal', { type }), due ?? describeContext(options)],
    sortPriority: TodoOrder.SetMeal,
    ...placeOf(setMeal),
    isOverdue,
    onPress,
  };
}

/** The fast after a set meal that is not eaten yet. */
export function mapIncompleteSetMealsIntoFastingTodoItems(
  setMeal: SetMealConfig,
  onPress: () => void,
  isOverdue?: boolean,
): TodoItemData {
  const type = getSetMealString(setMeal.set_meal_type).toLowerCase();
  return {
    id: `fast after ${setMeal.set_meal_type}`,
    title: describeFast(setMeal.fasting_period),
    image: task_fast,
    descriptor: [t('tasks.category-label.task'), t('set-meals.fast-after-meal', { type })],
    sortPriority: TodoOrder.SetMeal,
    ...placeOf(setMeal),
    isOverdue,
    onPress,
  };
}

/** The fast that runs since a set meal was eaten. */
export const mapCompletedSetMealsIntoFastingTodoItems = (
  eaten: EatenSetMeal,
  onPress: () => void,
): TodoItemData => ({
  id: `fast under way after ${eaten.setMealConfig.set_meal_type}`,
  title: t('set-meals.fast-until', { time: PrettyDisplayTime(getFastEnd(eaten)) }),
  image: task_fast,
  descriptor: [t('tasks.category-label.task'), t('set-meals.fast-in-progress')],
  sortPriority: TodoOrder.InProgressFasting,
  ...placeOf(eaten.setMealConfig),
  onPress,
});
