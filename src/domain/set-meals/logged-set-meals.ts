import { addMinutes, isAfter } from 'date-fns';

import type { MealType } from '~/domain/meal/meal-type';

import {
  setMealDependentMealType,
  setMealMinutesFromDependentMealType,
  type SetMealConfig,
} from './set-meal-config';

const SET_MEAL_BRAND = 'Kiv';

/** What these rules read of a logged meal. */
export interface LoggedMeal {
  meal_type?: string;
  start_at?: string;
  /** The phone's time zone when the meal was logged. */
  start_at_tz?: string;
  dishes?: readonly { servings: readonly { food: { brand_name?: string } }[] }[];
}

/** Set meals are logged like any other and known by the brand of their first food. */
export const mealContainsKivFood = (meal: LoggedMeal): boolean =>
  meal.dishes?.[0]?.servings[0]?.food.brand_name === SET_MEAL_BRAND;

export const mealContainsKivFoodOfMealType = (meal: LoggedMeal, mealType: MealType): boolean =>
  meal.meal_type === mealType && mealContainsKivFood(meal);

export const findSetMeal = <Meal extends LoggedMeal>(
  meals: readonly Meal[],
  mealType: MealType,
): Meal | undefined => meals.find((meal) => mealContainsKivFoodOfMealType(meal, mealType));

/** So long after the meal began. A meal without a start gives a date that is after nothing. */
const minutesAfterMeal = (meal: LoggedMeal, minutes: number): Date =>
  addMinutes(meal.start_at ?? Number.NaN, minutes);

/** The same for the set meal of that type; nothing while it isn't logged. */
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

/** The set meals after which the member is still fasting at that moment. */
export const getCurrentFastingSetMealDetails = <Eaten extends EatenSetMeal>(
  eaten: readonly Eaten[],
  moment: Date,
): Eaten[] =>
  eaten.filter((pair) => pair.setMealConfig.fasting_period > 0 && isAfter(getFastEnd(pair), moment));

/** Only a lunch has a due time, and only once the set breakfast is logged. */
export function getSetMealDueTime(
  { set_meal_type, set_meal_context_type: context }: SetMealConfig,
  meals: readonly LoggedMeal[],
): Date | undefined {
  if (set_meal_type !== 'l') return undefined;
  const countsFromBreakfast = setMealDependentMealType(context) === 'Breakfast';
  const minutes = countsFromBreakfast ? setMealMinutesFromDependentMealType(context) : 0;
  return findTimeAfterSetMeal(meals, 'Breakfast', minutes);
}
