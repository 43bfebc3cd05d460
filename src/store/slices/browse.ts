import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** An empty one lets every recipe through. */
export interface RecipeFilter {
  foodPreference?: string;
  mealCategories?: string[];
  nutritionTags?: string[];
  /** Whole minutes. */
  maximumTime?: number;
  plantPowered?: boolean;
  recipeTags?: string[];
  recipeCreator?: string;
}

export interface BrowseState {
  recipeFilter: RecipeFilter;
}

const initialState: BrowseState = { recipeFilter: {} };

/** The filter of the recipe catalogue, which other features may prepare before they open it. */
export const browseSlice = createSlice({
  name: 'browse',
  initialState,
  reducers: {
    setRecipeFilter(state, { payload }: PayloadAction<RecipeFilter>) {
      state.recipeFilter = payload;
    },
    updateRecipeFilter(state, { payload }: PayloadAction<RecipeFilter>) {
      Object.assign(state.recipeFilter, payload);
    },
  },
});

export const { setRecipeFilter, updateRecipeFilter } = browseSlice.actions;

export const selectRecipeFilter = (state: { browse: BrowseState }) => state.browse.recipeFilter;
