import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { ResultType } from '~/domain/meal/edibles-filters';
import type { Photo } from '~/domain/meal/food';

/** A food or recipe in the search results. */
export interface EatableSearchResult {
  id: string;
  name: string;
  nutrition_verified: boolean;
  photos: Photo[];
  score?: number;
  food_confidence?: string;
  result_type: ResultType;
  /** Recipes only. */
  origin?: string;
  is_public?: boolean;
}

export interface SearchState {
  /** Exactly as typed, including spaces. */
  searchTerm: string;
  isSearching: boolean;
  /** Missing if the search finds both foods and recipes. */
  searchFilter?: ResultType;
  /** Results that the member has picked, newest first. */
  recentSearches: EatableSearchResult[];
  searchId?: string;
}

const MOST_RECENT = 10;

const initialState: SearchState = {
  searchTerm: '',
  isSearching: false,
  searchFilter: undefined,
  recentSearches: [],
};

export const searchSlice = createSlice({
  name: 'search',
  initialState,
  reducers: {
    /**
     * Starts the search once there is some text. Clearing the text doesn't end it: only `setIsNotSearching`
     * does.
     */
    setSearchTerm(state, { payload }: PayloadAction<string>) {
      state.searchTerm = payload;
      if (payload.trim()) state.isSearching = true;
    },
    setIsSearching(state) {
      state.isSearching = true;
    },
    setIsNotSearching(state) {
      state.isSearching = false;
    },
    setSearchId(state, { payload }: PayloadAction<string | undefined>) {
      state.searchId = payload;
    },
    setSearchFilter(state, { payload }: PayloadAction<ResultType | undefined>) {
      state.searchFilter = payload;
    },
    setRecentSearches(state, { payload }: PayloadAction<EatableSearchResult>) {
      const others = state.recentSearches.filter(({ id }) => id !== payload.id);
      state.recentSearches = [payload, ...others].slice(0, MOST_RECENT);
    },
  },
});

export const {
  setSearchTerm,
  setIsSearching,
  setIsNotSearching,
  setSearchId,
  setSearchFilter,
  setRecentSearches,
} = searchSlice.actions;

interface Holder {
  search: SearchState;
}

export const rawSearchTerm = (state: Holder) => state.search.searchTerm;
export const rawIsSearching = (state: Holder) => state.search.isSearching;
export const rawSearchId = (state: Holder) => state.search.searchId;
export const rawSearchFilter = (state: Holder) => state.search.searchFilter;
export const rawRecentSearches = (state: Holder) => state.search.recentSearches;

export const selectSearchTermExists = (state: Holder) => state.search.searchTerm.length > 0;

/** Whether the term has at least three characters. Shorter terms find too much. */
export const selectShouldSearchResultsFetch = (state: Holder) => state.search.searchTerm.trim().length > 2;
