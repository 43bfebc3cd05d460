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
import '~/translations/en/set-meals';
import '~/translations/en/todo';
import { t } from '~/translations/i18n';
import { PrettyDisplayTime } from '~/utils/display-time';

import { getTaskImage } from '../set-meals/set-meal-images';
import { describeFast, getSetMealItemString, getSetMealString } from '../set-meals/set-meal-texts';
import { task_fast } from '../set-meals/task-images';
import { describeDueTime } from './due-texts';
import type { TodoItemData } from './todo-item';

const placeOf = ({ set_meal_context_type }: SetMealConfig) => ({
  dependentMealType: setMealDependentMealType(set_meal_context_type),
  minutesFromDependentMealType: setMealMinutesFromDependentMealType(set_meal_context_type),
});

/** Returns when to eat a set meal without a due time, for example "4 hours after breakfast". */
function describeContext({ set_meal_context_type }: SetMealConfig): string {
  switch (set_meal_context_type) {
    case 'BREAKFAST_0':
      return t('set-meals.breakfast-0');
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
  /** Reason why the member can't eat the meal now. */
  obstacle?: string;
  isOverdue?: boolean;
  isCookies: boolean;
  onPress: () => void;
}

export function mapSetMealsIntoTodoItems(options: SetMealItemOptions): TodoItemData {
  const { setMeal, todaysMeals, obstacle, isOverdue, isCookies, onPress } = options;
  const type = getSetMealString(setMeal.set_meal_type).toLowerCase();
  const item = getSetMealItemString(isCookies).toLowerCase();
  const due = describeDueTime(getSetMealDueTime(setMeal, todaysMeals), isOverdue);
  return {
    id: `set meal ${setMeal.set_meal_type}`,
    title: t('set-meals.eat-and-log', { type, item }),
    image: getTaskImage(isCookies, setMeal.set_meal_type === 'b'),
    descriptor: [t('tasks.category-label.set-meal', { type }), obstacle ?? due ?? describeContext(setMeal)],
    sortPriority: TodoOrder.SetMeal,
    ...placeOf(setMeal),
    isOverdue,
    onPress,
  };
}

/** Returns the list item for the fast after a set meal that isn't eaten yet. */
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

/** Returns the list item for a fast that has begun. */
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
