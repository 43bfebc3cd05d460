import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { useSelector } from 'react-redux';

import type { Photo } from '~/domain/meal/food';
import type { MealScore } from '~/domain/meal/meal-score';
import type { Recipe } from '~/domain/meal/recipe';
import type { PlainServing } from '~/domain/meal/serving';
import { uuid } from '~/utils/uuid';

/** A recipe that wasn't saved, with everything that is needed to open it in the editor again. */
export interface UnsavedRecipe {
  recipe: Recipe;
  isNewRecipe: boolean;
  /** The stored recipe as it was when the member began to change it. */
  original?: StoredRecipe;
  importInfo?: ImportInfo;
}

export interface StoredRecipe extends Recipe {
  score?: number | MealScore | null;
}

/** How the recipe in the editor was imported. */
export interface ImportInfo {
  inputType: 'url' | 'text' | 'image' | 'description';
  /** The URL, text or description that the member entered. */
  input?: string;
  tag?: string;
}

export interface RecipeEditState {
  /** Empty while no recipe is being edited. */
  recipe: Partial<Recipe>;
  /** Score of one portion. */
  score?: MealScore;
  /**
   * Number of portions for which `score` was calculated. After a change, the new score takes a moment to
   * arrive.
   */
  scoredPortions?: number;
  /**
   * Recipes by id. They are saved on the phone, because the app may be closed while the member edits a
   * recipe.
   */
  unsavedRecipes: Record<string, UnsavedRecipe>;
}

const initialState: RecipeEditState = { recipe: {}, unsavedRecipes: {} };

export const recipeEditSlice = createSlice({
  name: 'recipeEdit',
  initialState,
  reducers: {
    createDraftRecipe(state) {
      state.recipe = { id: uuid(), name: '', number_of_servings: 1, servings: [] };
      state.score = undefined;
    },
    prepareRecipeToView(state, { payload }: PayloadAction<Recipe>) {
      // Without this, a recipe would show the score of the previous one.
      if (payload.id !== state.recipe.id) state.score = undefined;
      state.recipe = payload;
    },
    clearRecipeInEdit: ({ unsavedRecipes }) => ({ ...initialState, unsavedRecipes }),
    keepUnsavedRecipe({ unsavedRecipes }, { payload }: PayloadAction<UnsavedRecipe>) {
      unsavedRecipes[payload.recipe.id] = payload;
    },
    forgetUnsavedRecipe({ unsavedRecipes }, { payload: id }: PayloadAction<string>) {
      delete unsavedRecipes[id];
    },
    insertServingToRecipe(
      { recipe: { servings } },
      { payload }: PayloadAction<{ serving: PlainServing; atTop?: boolean }>,
    ) {
      if (payload.atTop) servings?.unshift(payload.serving);
      else servings?.push(payload.serving);
    },
    updateServingInRecipe({ recipe }, { payload }: PayloadAction<{ id: string; serving: PlainServing }>) {
      if (!recipe.servings) return;
      recipe.servings = recipe.servings.map((held) => (held.id === payload.id ? payload.serving : held));
    },
    addServingsScoreInRecipe({ recipe }, { payload }: PayloadAction<{ scores: Record<string, number> }>) {
      for (const { food } of recipe.servings ?? []) {
        const score = payload.scores[food.id];
        if (score !== undefined) food.score = score;
      }
    },
    /** Expects the index in the list, from 0. */
    removeServingFromRecipe({ recipe }, { payload }: PayloadAction<number>) {
      recipe.servings?.splice(payload, 1);
    },
    updateRecipeName({ recipe }, { payload }: PayloadAction<string>) {
      recipe.name = payload;
    },
    updateRecipeServing({ recipe }, { payload }: PayloadAction<number>) {
      recipe.number_of_servings = payload;
    },
    updateRecipeImage({ recipe }, { payload }: PayloadAction<Photo | undefined>) {
      recipe.photo = payload;
    },
    dismissRecipeTextServing({ recipe }, { payload }: PayloadAction<{ id: string }>) {
      recipe.text_servings = (recipe.text_servings ?? []).filter(({ id }) => id !== payload.id);
    },
    setRecipeInEditScore(state, { payload }: PayloadAction<MealScore | undefined>) {
      state.score = payload;
      state.scoredPortions = state.recipe.number_of_servings;
    },
  },
});

export const {
  createDraftRecipe,
  prepareRecipeToView,
  clearRecipeInEdit,
  keepUnsavedRecipe,
  forgetUnsavedRecipe,
  insertServingToRecipe,
  updateServingInRecipe,
  addServingsScoreInRecipe,
  removeServingFromRecipe,
  updateRecipeName,
  updateRecipeServing,
  updateRecipeImage,
  dismissRecipeTextServing,
  setRecipeInEditScore,
} = recipeEditSlice.actions;

export const useRecipeInEditSelector = () =>
  useSelector((state: { recipeEdit: RecipeEditState }) => state.recipeEdit.recipe);
