import { createEntityAdapter, createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { Recipe } from '~/domain/meal/recipe';

export const recipesAdapter = createEntityAdapter<Recipe>();

const initialState = recipesAdapter.getInitialState();

export type RecipeState = typeof initialState;

/**
 * Maximum number of recipes. They are saved on the phone: hundreds would fill a browser's storage, and
 * nothing else could be saved.
 */
const MOST = 100;

/**
 * Moves these recipes to the end of the list and removes the oldest ones. The ids are sorted by when each
 * recipe was last seen.
 */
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

/** A cache of the last recipes that the member has seen. */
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
