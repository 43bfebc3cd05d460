import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import {
  isFilterDisplayableForCategory,
  SearchCategory,
  type DietFilter,
  type FoodListFilter,
  type MealTypeFilter,
  type NutritionFilter,
  type TotalTimeFilter,
} from '~/domain/meal/edibles-filters';

export interface EdiblesSearchFilters {
  nutrition: NutritionFilter[];
  mealTypes: MealTypeFilter[];
  diet?: DietFilter;
  totalTime?: TotalTimeFilter;
  category: SearchCategory;
  foodLists: FoodListFilter[];
}

export interface EdiblesSearchState {
  /** Null when empty. */
  searchTerm: string | null;
  searchFilters: EdiblesSearchFilters;
}

/** The search term and filters with which a screen opens the search. */
export interface EdiblesSearchRequest {
  searchTerm?: string | null;
  filters?: Partial<EdiblesSearchFilters>;
}

export const initialFilters: EdiblesSearchFilters = {
  nutrition: [],
  mealTypes: [],
  diet: undefined,
  totalTime: undefined,
  category: SearchCategory.All,
  foodLists: [],
};

const stateFor = ({ searchTerm, filters }: EdiblesSearchRequest = {}): EdiblesSearchState => ({
  searchTerm: searchTerm || null,
  searchFilters: { ...initialFilters, ...filters },
});

export const ediblesSearchSlice = createSlice({
  name: 'ediblesSearch',
  initialState: stateFor(),
  reducers: {
    updateSearchFilters(state, { payload }: PayloadAction<Partial<EdiblesSearchFilters>>) {
      Object.assign(state.searchFilters, payload);
    },
    setSearchTerm(state, { payload }: PayloadAction<{ searchTerm: string }>) {
      state.searchTerm = payload.searchTerm || null;
    },
    clearSearchTerm(state) {
      state.searchTerm = null;
    },
    resetSearch: () => stateFor(),
    setInitialisedState: (_state, { payload }: PayloadAction<EdiblesSearchRequest | undefined>) =>
      stateFor(payload),
  },
});

export const { updateSearchFilters, setSearchTerm, clearSearchTerm, resetSearch, setInitialisedState } =
  ediblesSearchSlice.actions;

interface Holder {
  ediblesSearch: EdiblesSearchState;
}

export const selectEdiblesSearchFilters = (state: Holder) => state.ediblesSearch.searchFilters;
export const selectEdiblesSearchTerm = (state: Holder) => state.ediblesSearch.searchTerm;

/** Compares the searches as JSON. This works because their fields are always in the same order. */
const isSameSearch = (one: EdiblesSearchState, other: EdiblesSearchState) =>
  JSON.stringify(one) === JSON.stringify(other);

/** Whether the search already has the term and filters of this request. */
export const selectIsSearchInitialised = (request: EdiblesSearchRequest) => (state: Holder) =>
  isSameSearch(state.ediblesSearch, stateFor(request));

/** Whether there is neither a search term nor a filter, apart from the category. */
export const selectEdiblesSearchClear = ({ ediblesSearch }: Holder): boolean =>
  isSameSearch(ediblesSearch, stateFor({ filters: { category: ediblesSearch.searchFilters.category } }));

/** Returns how many of the selected filters this category shows. */
export function selectSearchFiltersCountForCategory(state: Holder, category: SearchCategory): number {
  const { nutrition, mealTypes, diet, totalTime, foodLists } = state.ediblesSearch.searchFilters;
  const chosen = [...nutrition, ...mealTypes, diet, totalTime, ...foodLists];
  return chosen.filter((filter) => filter && isFilterDisplayableForCategory(filter, category)).length;
}
