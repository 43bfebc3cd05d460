import { useLayoutEffect, useState } from 'react';

import type { SearchCategory } from '~/domain/meal/edibles-filters';
import {
  resetSearch,
  selectEdiblesSearchClear,
  selectEdiblesSearchFilters,
  selectEdiblesSearchTerm,
  setInitialisedState,
  updateSearchFilters,
  type EdiblesSearchRequest,
} from '~/store/slices/edibles-search';
import { useAppDispatch, useAppSelector } from '~/store/store';

import { useEdiblePages } from '../results/use-edible-pages';

/**
 * Returns the results of the search in the store. The search starts with `initialSearchRequest`, and is reset
 * when the screen closes.
 */
export function useEdiblesSearch({ initialSearchRequest }: { initialSearchRequest?: EdiblesSearchRequest }) {
  const dispatch = useAppDispatch();
  const [request] = useState(initialSearchRequest);
  useLayoutEffect(() => {
    dispatch(setInitialisedState(request));
    return () => void dispatch(resetSearch());
  }, [dispatch, request]);

  const term = useAppSelector(selectEdiblesSearchTerm);
  const appliedFilters = useAppSelector(selectEdiblesSearchFilters);
  const isSearchClear = useAppSelector(selectEdiblesSearchClear);
  const pages = useEdiblePages({ term, filters: appliedFilters, isEnabled: !isSearchClear });
  return {
    ...pages,
    appliedFilters,
    isSearchClear,
    setSelectedCategory: (category: SearchCategory) => void dispatch(updateSearchFilters({ category })),
  };
}
