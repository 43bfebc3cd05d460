import breakfastCookies1 from 'assets/images/tasks/task/log-set-meal/cookies/breakfast/log-set-meal-1.png';
import breakfastCookies2 from 'assets/images/tasks/task/log-set-meal/cookies/breakfast/log-set-meal-2.png';
import breakfastCookies3 from 'assets/images/tasks/task/log-set-meal/cookies/breakfast/log-set-meal-3.png';
import breakfastCookies4 from 'assets/images/tasks/task/log-set-meal/cookies/breakfast/log-set-meal-4.png';
import breakfastCookies5 from 'assets/images/tasks/task/log-set-meal/cookies/breakfast/log-set-meal-5.png';
import breakfastCookies6 from 'assets/images/tasks/task/log-set-meal/cookies/breakfast/log-set-meal-6.png';
import breakfastCookies8 from 'assets/images/tasks/task/log-set-meal/cookies/breakfast/log-set-meal-8.png';
import lunchCookies1 from 'assets/images/tasks/task/log-set-meal/cookies/lunch/log-set-meal-1.png';
import lunchCookies2 from 'assets/images/tasks/task/log-set-meal/cookies/lunch/log-set-meal-2.png';
import lunchCookies3 from 'assets/images/tasks/task/log-set-meal/cookies/lunch/log-set-meal-3.png';
import lunchCookies4 from 'assets/images/tasks/task/log-set-meal/cookies/lunch/log-set-meal-4.png';
import lunchCookies5 from 'assets/images/tasks/task/log-set-meal/cookies/lunch/log-set-meal-5.png';
import lunchCookies6 from 'assets/images/tasks/task/log-set-meal/cookies/lunch/log-set-meal-6.png';
import lunchCookies7 from 'assets/images/tasks/task/log-set-meal/cookies/lunch/log-set-meal-7.png';
import lunchCookies8 from 'assets/images/tasks/task/log-set-meal/cookies/lunch/log-set-meal-8.png';
import muffins8 from 'assets/images/tasks/task/log-set-meal/log-set-meal-8.png';

import type { MealType } from '~/domain/meal/meal-type';
import { getSetMealPhoto } from '~/shared/test-programme/set-meals/set-meal-images';
import {
  logSetMeal1,
  logSetMeal3,
  logSetMeal4,
  logSetMeal5,
  logSetMeal7,
} from '~/shared/test-programme/set-meals/task-images';

const breakfastCookies = {
  start: breakfastCookies1,
  eatAll: breakfastCookies2,
  open: breakfastCookies3,
  eat: breakfastCookies4,
  log: breakfastCookies5,
  tooLittle: breakfastCookies6,
  done: breakfastCookies8,
};
const lunchCookies = {
  start: lunchCookies1,
  eatAll: lunchCookies3,
  open: lunchCookies4,
  eat: lunchCookies5,
  log: lunchCookies7,
  tooLittle: lunchCookies6,
  done: lunchCookies8,
};

/** Shown on the page that explains why the lunch cookies are blue. */
export const blueCookies = lunchCookies2;

export function getSetMealPictures(isCookies: boolean, mealType: MealType) {
  if (isCookies) return mealType === 'Lunch' ? lunchCookies : breakfastCookies;
  return {
    start: logSetMeal1,
    eatAll: getSetMealPhoto(mealType),
    open: logSetMeal3,
    eat: logSetMeal5,
    log: logSetMeal4,
    tooLittle: muffins8,
    done: logSetMeal7,
  };
}
