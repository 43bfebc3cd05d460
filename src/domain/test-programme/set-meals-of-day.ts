import {
  findSetMeal,
  getCurrentFastingSetMealDetails,
  type EatenSetMeal,
  type LoggedMeal,
} from '~/domain/set-meals/logged-set-meals';
import { convertSetMealType, type SetMealConfig } from '~/domain/set-meals/set-meal-config';

import { getSetMealOverdueRule, isOverdueOnDay } from './overdue-rules';

export interface SetMealsOfDay<Meal extends LoggedMeal = LoggedMeal> {
  /** Logged set meals whose fast hasn't ended. */
  fastingSetMealDetails: EatenSetMeal<Meal>[];
  incompleteSetMeals: SetMealConfig[];
  overdueSetMeals: SetMealConfig[];
}

/** Splits the set meals of a day by the meals that the member has logged. */
export function getSetMealsData<Meal extends LoggedMeal>(
  setMeals: readonly SetMealConfig[],
  todaysMeals: readonly Meal[],
  { dayInBlock, date }: { dayInBlock: number | null; date: Date },
): SetMealsOfDay<Meal> {
  const isLate = ({ set_meal_context_type: context }: SetMealConfig) =>
    dayInBlock !== null && isOverdueOnDay(date, getSetMealOverdueRule(context), todaysMeals);
  const eaten: EatenSetMeal<Meal>[] = [];
  const incompleteSetMeals: SetMealConfig[] = [];
  const overdueSetMeals: SetMealConfig[] = [];
  for (const setMealConfig of setMeals) {
    const meal = findSetMeal(todaysMeals, convertSetMealType(setMealConfig.set_meal_type));
    if (meal) eaten.push({ setMealConfig, meal });
    else if (isLate(setMealConfig)) overdueSetMeals.push(setMealConfig);
    else incompleteSetMeals.push(setMealConfig);
  }
  const fastingSetMealDetails = getCurrentFastingSetMealDetails(eaten, new Date());
  return { fastingSetMealDetails, incompleteSetMeals, overdueSetMeals };
}
