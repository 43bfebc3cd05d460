import { createEntityAdapter, createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { Recipe } from '~/domain/meal/recipe';

export const recipesAdapter = createEntityAdapter<Recipe>();

const initialState = recipesAdapter.getInitialState();

export type RecipeState = typeof initialState;

/** They are saved: hundreds would fill a browser's storage, and nothing else could be saved any more. */
const MOST = 100;

/** The ids stand in the order in which the recipes came: what is looked at again comes anew. */
function keepSeen(state: RecipeState, recipes: readonly Recipe[]) {
  const seen = recipes.map((recipe) => ({ ...state.entities[recipe.id], ...recipe }));
  recipesAdapter.removeMany(
    state,
    seen.map(({ id }) => id),
  );
  const { ids } = state;
  recipesAdapter.removeMany(state, ids.slice(0, Math.max(0, ids.length + seen.length - MOST)));
  recipesAdapter.addMany(state, seen);
}

/** The recipes that were looked at. */
export const recipeSlice = createSlice({
  name: 'recipe',
  initialState,
  reducers: {
    setRecipe(state, { payload }: PayloadAction<Recipe>) {
      keepSeen(state, [payload]);
    },
    setRecipes(state, { payload }: PayloadAction<Recipe[]>) {
      keepSeen(state, payload);
    },
  },
});

export const { setRecipe, setRecipes } = recipeSlice.actions;

export const RecipesSelectors = recipesAdapter.getSelectors((state: { recipe: RecipeState }) => state.recipe);
