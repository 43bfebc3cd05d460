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

/** What a screen opens the search with. */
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

/** The filters are short lists and texts, always in the order of the initial ones. */
const isSameSearch = (one: EdiblesSearchState, other: EdiblesSearchState) =>
  JSON.stringify(one) === JSON.stringify(other);

/** Whether the store holds that request already. */
export const selectIsSearchInitialised = (request: EdiblesSearchRequest) => (state: Holder) =>
  isSameSearch(state.ediblesSearch, stateFor(request));

/** Whether there is nothing to search for: the category alone finds everything. */
export const selectEdiblesSearchClear = ({ ediblesSearch }: Holder): boolean =>
  isSameSearch(ediblesSearch, stateFor({ filters: { category: ediblesSearch.searchFilters.category } }));

/** How many of the chosen filters the category shows. */
export function selectSearchFiltersCountForCategory(state: Holder, category: SearchCategory): number {
  const { nutrition, mealTypes, diet, totalTime, foodLists } = state.ediblesSearch.searchFilters;
  const chosen = [...nutrition, ...mealTypes, diet, totalTime, ...foodLists];
  return chosen.filter((filter) => filter && isFilterDisplayableForCategory(filter, category)).length;
}
