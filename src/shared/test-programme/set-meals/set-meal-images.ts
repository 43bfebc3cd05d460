import type { MealType } from '~/domain/meal/meal-type';
import type { SetMealType } from '~/utils/set-meal-type';

import {
  logSetMeal2,
  logSetMeal2lunch,
  set_meal_breakfast_cookies,
  set_meal_breakfast_muffins,
  set_meal_lunch_cookies,
  set_meal_lunch_muffins,
} from './task-images';

export function getTaskImage(isCookies: boolean, isBreakfast: boolean) {
  if (isBreakfast) return isCookies ? set_meal_breakfast_cookies : set_meal_breakfast_muffins;
  return isCookies ? set_meal_lunch_cookies : set_meal_lunch_muffins;
}

/** Returns the picture of the meal for the instructions. */
export const getSetMealPhoto = (type: SetMealType | MealType) =>
  type === 'l' || type === 'Lunch' ? logSetMeal2lunch : logSetMeal2;
