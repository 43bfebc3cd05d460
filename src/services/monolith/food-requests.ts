import type { PlainServing } from '~/domain/meal/serving';
import { dispatchQuery } from '~/services/base/dispatch-endpoint';
import { getTimeZone } from '~/utils/time-zone';

import { foodSearchApi, type MealToScore } from './foods';
import { cancelOlderMealScore } from './meal-score-signal';

// Requests for code outside a component. They return the data, or throw `RTKQFetchError`.

type Dispatch = Parameters<typeof dispatchQuery>[0];

const { endpoints } = foodSearchApi;

const runWith =
  <Argument, Data>(start: (argument: Argument) => Parameters<typeof dispatchQuery<Data>>[1]) =>
  (dispatch: Dispatch, argument: Argument) =>
    dispatchQuery<Data>(dispatch, start(argument));

export const getFoodByBarcode = runWith(endpoints.getFoodByBarcode.initiate);
export const getFoods = runWith(endpoints.getFoods.initiate);
export const getFoodById = runWith(endpoints.getFoodById.initiate);
export const getFoodsBulk = runWith(endpoints.getFoodsBulk.initiate);
export const scoreFoodWithId = runWith(endpoints.scoreFoodWithId.initiate);
export const scoreFoodsBulk = runWith(endpoints.scoreFoodsBulk.initiate);
export const getAlternativeFoodsById = runWith(endpoints.getAlternativeFoodsById.initiate);
/** Always requests the current score, because the diary stores the result. */
export const getExistingMealScoreByMealId = runWith((mealId: string) =>
  endpoints.getExistingMealScoreByMealId.initiate(mealId, { forceRefetch: true }),
);

const requestMealScore = runWith(endpoints.getMealScoreByMeal.initiate);

/**
 * Returns the score of a meal. Aborts the previous request, even from another screen, unless it's for the
 * same meal.
 */
export function getMealScoreByMeal(dispatch: Dispatch, meal: MealToScore) {
  cancelOlderMealScore(meal);
  return requestMealScore(dispatch, meal);
}

/** Returns the score of these foods as a separate meal, eaten now. */
export const estimateDishScoresByServings = (dispatch: Dispatch, servings: readonly PlainServing[]) =>
  getMealScoreByMeal(dispatch, {
    dishes: [{ serves: 1, serves_eaten: 1, servings }],
    start_at: new Date().toISOString(),
    start_at_tz: getTimeZone(),
  });
