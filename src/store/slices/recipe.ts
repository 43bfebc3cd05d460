import { createEntityAdapter, createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { Recipe } from '~/domain/meal/recipe';

export const recipesAdapter = createEntityAdapter<Recipe>({
  sortComparer: (one, other) => one.id.localeCompare(other.id),
});

const initialState = recipesAdapter.getInitialState();

export type RecipeState = typeof initialState;

/** They are saved: hundreds would fill a browser's storage, and nothing else could be saved any more. */
const MOST = 100;

/** The fields of a record stand in the order in which they came. */
function forgetOldest(state: RecipeState) {
  const ids = Object.keys(state.entities);
  recipesAdapter.removeMany(state, ids.slice(0, Math.max(0, ids.length - MOST)));
}

/** The recipes that were looked at. */
export const recipeSlice = createSlice({
  name: 'recipe',
  initialState,
  reducers: {
    setRecipe(state, { payload }: PayloadAction<Recipe>) {
      recipesAdapter.upsertOne(state, payload);
      forgetOldest(state);
    },
    setRecipes(state, { payload }: PayloadAction<Recipe[]>) {
      recipesAdapter.upsertMany(state, payload);
      forgetOldest(state);
    },
  },
});

export const { setRecipe, setRecipes } = recipeSlice.actions;

export const RecipesSelectors = recipesAdapter.getSelectors((state: { recipe: RecipeState }) => state.recipe);
