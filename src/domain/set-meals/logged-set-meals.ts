import { addMinutes, isAfter } from 'date-fns';

import type { MealType } from '~/domain/meal/meal-type';

import {
  setMealDependentMealType,
  setMealMinutesFromDependentMealType,
  type SetMealConfig,
} from './set-meal-config';

const SET_MEAL_BRAND = 'Kiv';

/** The fields of a logged meal that the rules of the test need. */
export interface LoggedMeal {
  meal_type?: string;
  start_at?: string;
  /** The phone's time zone when `start_at` was set. */
  start_at_tz?: string;
  dishes?: readonly { servings: readonly { food: { brand_name?: string } }[] }[];
}

/** Whether a logged meal is a set meal: its first food has the brand "Kiv". */
export const mealContainsKivFood = (meal: LoggedMeal): boolean =>
  meal.dishes?.[0]?.servings[0]?.food.brand_name === SET_MEAL_BRAND;

export const mealContainsKivFoodOfMealType = (meal: LoggedMeal, mealType: MealType): boolean =>
  meal.meal_type === mealType && mealContainsKivFood(meal);

export const findSetMeal = <Meal extends LoggedMeal>(
  meals: readonly Meal[],
  mealType: MealType,
): Meal | undefined => meals.find((meal) => mealContainsKivFoodOfMealType(meal, mealType));

/** Returns an invalid date if the meal has no start. Every comparison with an invalid date is false. */
const minutesAfterMeal = (meal: LoggedMeal, minutes: number): Date =>
  addMinutes(meal.start_at ?? Number.NaN, minutes);

/** Returns the time `minutes` after the start of the set meal, or `undefined` if the meal isn't logged. */
export function findTimeAfterSetMeal(
  meals: readonly LoggedMeal[],
  mealType: MealType | undefined,
  minutes = 0,
): Date | undefined {
  const meal = mealType && findSetMeal(meals, mealType);
  return meal && minutesAfterMeal(meal, minutes);
}

export interface EatenSetMeal<Meal extends LoggedMeal = LoggedMeal> {
  setMealConfig: SetMealConfig;
  meal: Meal;
}

export const getFastEnd = ({ setMealConfig, meal }: EatenSetMeal): Date =>
  minutesAfterMeal(meal, setMealConfig.fasting_period);

/** Returns the set meals whose fast hasn't ended at that moment. */
export const getCurrentFastingSetMealDetails = <Eaten extends EatenSetMeal>(
  eaten: readonly Eaten[],
  moment: Date,
): Eaten[] =>
  eaten.filter((pair) => pair.setMealConfig.fasting_period > 0 && isAfter(getFastEnd(pair), moment));

/** Returns `undefined` for all set meals but lunch, and until the set breakfast is logged. */
export function getSetMealDueTime(
  { set_meal_type, set_meal_context_type: context }: SetMealConfig,
  meals: readonly LoggedMeal[],
): Date | undefined {
  if (set_meal_type !== 'l') return undefined;
  const countsFromBreakfast = setMealDependentMealType(context) === 'Breakfast';
  const minutes = countsFromBreakfast ? setMealMinutesFromDependentMealType(context) : 0;
  return findTimeAfterSetMeal(meals, 'Breakfast', minutes);
}
