import { createAsyncThunk } from '@reduxjs/toolkit';

import type { PlainDish } from '~/domain/meal/dish';
import { eatenServingsOf } from '~/domain/meal/eaten-servings';
import type { PlainServing } from '~/domain/meal/serving';
import { estimateDishScoresByServings, scoreFoodsBulk } from '~/services/monolith/food-requests';
import { holdOnToMeal } from '~/shared/in-edit/in-edit';
import type { RootState } from '~/store/root-reducer';
import { FoodsSelectors } from '~/store/slices/food';
import { addFoodScoresToMeal, setMealScore } from '~/store/slices/meal-logging';
import { AppException } from '~/utils/app-exception';
import { readNumber } from '~/utils/quantities';

import { selectMealLoggingDishes } from './selectors';

const createMealLoggingThunk = createAsyncThunk.withTypes<{ state: RootState }>();

/**
 * Adds missing scores to the foods of the meal. If a score can't be loaded, the next call requests it again.
 */
export const getMissingMealScores = createMealLoggingThunk(
  'meal-logging/getMissingMealScores',
  async (_: void, { dispatch, getState }) => {
    const state = getState();
    const known: Record<string, number> = {};
    const unknown: string[] = [];
    for (const { food } of (selectMealLoggingDishes(state) ?? []).flatMap(({ servings }) => servings)) {
      if (typeof food.score === 'number') continue;
      const score = FoodsSelectors.selectById(state, food.id)?.score;
      if (score) known[food.id] = score;
      else unknown.push(food.id);
    }
    dispatch(addFoodScoresToMeal(known));
    if (unknown.length === 0) return;
    const { scores } = await scoreFoodsBulk(dispatch, { foods: unknown });
    const scored = scores.flatMap(({ id, score }) => (score === null ? [] : [[id, score] as const]));
    dispatch(addFoodScoresToMeal(Object.fromEntries(scored)));
  },
);

/** Returns all foods of the dishes, each in the amount that was eaten. */
export const prepareMealToScore = (dishes: readonly PlainDish[]): PlainServing[] =>
  dishes.flatMap((dish) => {
    const portions = [dish.serves, dish.serves_eaten];
    if (!portions.every((count) => readNumber(count ?? Number.NaN)))
      throw new AppException('unable to get dish serves & serves eaten');
    return eatenServingsOf(dish);
  });

/** Scores the meal in edit and returns the score. If that fails, the meal keeps its earlier score. */
export const scoreMealInEdit = createMealLoggingThunk(
  'meal-logging/scoreMealInEdit',
  async (_: void, thunk) => {
    const { dispatch, getState } = holdOnToMeal(thunk);
    const { meal } = getState().mealLogging;
    if (!meal?.dishes.length) return undefined;
    try {
      const score = await estimateDishScoresByServings(dispatch, prepareMealToScore(meal.dishes));
      // The last dish may have been removed in the meantime.
      if (selectMealLoggingDishes(getState())?.length) dispatch(setMealScore(score));
      return score;
    } catch {
      // Failed requests have already been reported. A request that a newer one has cancelled isn't a failure.
      return undefined;
    }
  },
);
