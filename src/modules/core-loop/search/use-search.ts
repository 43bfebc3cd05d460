import { useEffect, useState } from 'react';

import { useLazySearchWithEmbeddingsQuery } from '~/services/edibles-search/endpoints';
import type { Edible } from '~/services/edibles-search/types';
import { useSearchFailureMessage } from '~/shared/food/use-search-failure-message';
import { usePages } from '~/shared/lists/use-pages';
import { clearFoodSearchTerm, selectFoodSearchTerm } from '~/store/slices/core-loop';
import { useAppDispatch, useAppSelector } from '~/store/store';
import { getUserCountryLocale } from '~/translations/locale';

const PAGE_SIZE = 10;

const nothing: readonly Edible[] = [];

/** Searches for foods that match the search term, and loads them page by page. */
export function useSearch() {
  const dispatch = useAppDispatch();
  const term = useAppSelector(selectFoodSearchTerm) ?? '';
  const [searchFoods] = useLazySearchWithEmbeddingsQuery();
  /** The service's id for each search, by search term. */
  const [searchIds, setSearchIds] = useState<Readonly<Record<string, string | undefined>>>({});

  const pages = usePages<Edible>({
    search: term,
    isEnabled: term !== '',
    async fetchPage(page) {
      const { edibles, searchId, isLastPage } = await searchFoods({
        withScores: true,
        searchRequest: {
          country: getUserCountryLocale(),
          search_term: term,
          edible_type: 'FOOD',
          page,
          size: PAGE_SIZE,
          source: 'FREEMIUM',
        },
      }).unwrap();
      if (page === 0) setSearchIds((known) => ({ ...known, [term]: searchId }));
      return { items: edibles, isLast: isLastPage };
    },
  });
  useSearchFailureMessage(pages);
  useEffect(() => () => void dispatch(clearFoodSearchTerm()), [dispatch]);

  return {
    // Without a search term, the list is empty instead of loading.
    pages: term ? pages : { ...pages, currentData: nothing },
    searchId: searchIds[term],
  };
}
