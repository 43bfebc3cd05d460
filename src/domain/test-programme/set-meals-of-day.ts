import { isAfter, isBefore, startOfToday } from 'date-fns';

import {
  findSetMeal,
  getCurrentFastingSetMealDetails,
  type EatenSetMeal,
  type LoggedMeal,
} from '~/domain/set-meals/logged-set-meals';
import { convertSetMealType, type SetMealConfig } from '~/domain/set-meals/set-meal-config';

import { checkOverduePredicate, getSetMealOverdueRule } from './overdue-rules';

export interface SetMealsOfDay<Meal extends LoggedMeal = LoggedMeal> {
  /** Eaten, and the fast after it still runs. */
  fastingSetMealDetails: EatenSetMeal<Meal>[];
  incompleteSetMeals: SetMealConfig[];
  overdueSetMeals: SetMealConfig[];
}

function isOverdue(
  { set_meal_context_type }: SetMealConfig,
  todaysMeals: readonly LoggedMeal[],
  { dayInBlock, date }: { dayInBlock: number | null; date: Date },
): boolean {
  const today = startOfToday();
  if (dayInBlock === null || isAfter(date, today)) return false;
  if (isBefore(date, today)) return true;
  const rule = getSetMealOverdueRule(set_meal_context_type);
  return rule !== undefined && checkOverduePredicate(rule, [], todaysMeals);
}

/** Sorts out the set meals of a day by what the member has logged on it. */
export function getSetMealsData<Meal extends LoggedMeal>(
  setMeals: readonly SetMealConfig[],
  todaysMeals: readonly Meal[],
  day: { dayInBlock: number | null; date: Date },
): SetMealsOfDay<Meal> {
  const eaten: EatenSetMeal<Meal>[] = [];
  const incompleteSetMeals: SetMealConfig[] = [];
  const overdueSetMeals: SetMealConfig[] = [];
  for (const setMealConfig of setMeals) {
    const meal = findSetMeal(todaysMeals, convertSetMealType(setMealConfig.set_meal_type));
    if (meal) eaten.push({ setMealConfig, meal });
    else if (isOverdue(setMealConfig, todaysMeals, day)) overdueSetMeals.push(setMealConfig);
    else incompleteSetMeals.push(setMealConfig);
  }
  const fastingSetMealDetails = getCurrentFastingSetMealDetails(eaten, new Date());
  return { fastingSetMealDetails, incompleteSetMeals, overdueSetMeals };
}
