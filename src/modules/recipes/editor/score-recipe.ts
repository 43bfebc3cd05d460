import { createAsyncThunk } from '@reduxjs/toolkit';

import type { Recipe } from '~/domain/meal/recipe';
import { getMealScoreByMeal, scoreFoodsBulk } from '~/services/monolith/food-requests';
import type { CustomRecipe } from '~/services/recipe-controller/types';
import type { RootState } from '~/store/root-reducer';
import { FoodsSelectors } from '~/store/slices/food';
import {
  addServingsScoreInRecipe,
  prepareRecipeToView,
  setRecipeInEditScore,
} from '~/store/slices/recipe-edit';
import type { AppThunk } from '~/store/store';
import { getTimeZone } from '~/utils/time-zone';

const createRecipeThunk = createAsyncThunk.withTypes<{ state: RootState }>();

/** Scores one portion of the recipe. When that fails, the recipe keeps the score that it has. */
export const scoreRecipeInEdit = createRecipeThunk(
  'score/recipeInEdit',
  async ({ number_of_servings, servings }: Partial<Recipe>, { dispatch, getState }) => {
    if (!number_of_servings || !servings) return;
    try {
      const score = await getMealScoreByMeal(dispatch, {
        dishes: [{ serves: number_of_servings, serves_eaten: 1, servings }],
        start_at: new Date().toISOString(),
        start_at_tz: getTimeZone(),
      });
      const { recipe } = getState().recipeEdit;
      const isStillSo = recipe.servings === servings && recipe.number_of_servings === number_of_servings;
      if (isStillSo) dispatch(setRecipeInEditScore(score));
    } catch {
      // Failed requests are reported elsewhere. A request that was aborted by a newer one isn't an error.
    }
  },
);

/** Replaces the recipe in the editor with this saved version and its score. */
export const showStoredRecipe =
  (stored: CustomRecipe): AppThunk =>
  (dispatch) => {
    dispatch(prepareRecipeToView(stored));
    if (typeof stored.score === 'object') dispatch(setRecipeInEditScore(stored.score ?? undefined));
  };

/**
 * Adds missing scores to the ingredients. Scores that aren't available yet are requested again the next time.
 */
export const getMissingFoodScoresForRecipe = createRecipeThunk(
  'recipe/getMissingFoodScoresForRecipe',
  async (_: void, { dispatch, getState }) => {
    const state = getState();
    const scores: Record<string, number> = {};
    const unknown: string[] = [];
    for (const { food } of state.recipeEdit.recipe.servings ?? []) {
      if (typeof food.score === 'number') continue;
      const score = FoodsSelectors.selectById(state, food.id)?.score;
      if (typeof score === 'number') scores[food.id] = score;
      else unknown.push(food.id);
    }
    if (unknown.length > 0) {
      const answer = await scoreFoodsBulk(dispatch, { foods: unknown });
      for (const { id, score } of answer.scores) if (typeof score === 'number') scores[id] = score;
    }
    if (Object.keys(scores).length > 0) dispatch(addServingsScoreInRecipe({ scores }));
  },
);
