import { createEntityAdapter, createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { Recipe } from '~/domain/meal/recipe';

export const recipesAdapter = createEntityAdapter<Recipe>({
  sortComparer: (one, other) => one.id.localeCompare(other.id),
});

const initialState = recipesAdapter.getInitialState();

export type RecipeState = typeof initialState;

/** The recipes that were looked at. */
export const recipeSlice = createSlice({
  name: 'recipe',
  initialState,
  reducers: {
    setRecipe(state, { payload }: PayloadAction<Recipe>) {
      recipesAdapter.upsertOne(state, payload);
    },
    setRecipes(state, { payload }: PayloadAction<Recipe[]>) {
      recipesAdapter.upsertMany(state, payload);
    },
  },
});

export const { setRecipe, setRecipes } = recipeSlice.actions;

export const RecipesSelectors = recipesAdapter.getSelectors((state: { recipe: RecipeState }) => state.recipe);
