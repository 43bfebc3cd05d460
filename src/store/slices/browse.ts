import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** An empty filter matches every recipe. */
export interface RecipeFilter {
  foodPreference?: string;
  mealCategories?: string[];
  nutritionTags?: string[];
  /** In whole minutes. */
  maximumTime?: number;
  plantPowered?: boolean;
  recipeTags?: string[];
  recipeCreator?: string;
}

export interface BrowseState {
  recipeFilter: RecipeFilter;
}

const initialState: BrowseState = { recipeFilter: {} };

/** The filter of the recipe catalogue. Other features can set it before they open the catalogue. */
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
