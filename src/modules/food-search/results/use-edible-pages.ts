import { announce } from 'design-system/base/announce';

import { transformCountryCodeToAPI } from '~/services/base/country';
import { useLazySearchQuery } from '~/services/edibles-search/endpoints';
import { transformEdibleTypeToAPI, transformFiltersToSearchAPI } from '~/services/edibles-search/transforms';
import type { Edible } from '~/services/edibles-search/types';
import { useSearchFailureMessage } from '~/shared/food/use-search-failure-message';
import { usePages } from '~/shared/lists/use-pages';
import { selectShouldShowFoodScores, useStudyCountry } from '~/store/slices/auth-selectors';
import type { EdiblesSearchFilters } from '~/store/slices/edibles-search';
import { setSearchId } from '~/store/slices/search';
import { useAppDispatch, useAppSelector } from '~/store/store';
import '~/translations/en/eatables-search';
import { t } from '~/translations/i18n';

import { trackSearchResultsFetched } from './edibles-events';

const PAGE_SIZE = 10;

interface Options {
  term: string | null;
  filters: EdiblesSearchFilters;
  /** If true, also finds recipe ideas (`include_templates`). */
  isLogging?: boolean;
  isEnabled: boolean;
}

/** Returns the foods and recipes that match, page by page. */
export function useEdiblePages({ term, filters, isLogging = false, isEnabled }: Options) {
  const dispatch = useAppDispatch();
  const country = transformCountryCodeToAPI(useStudyCountry());
  const withScores = useAppSelector(selectShouldShowFoodScores);
  const [search] = useLazySearchQuery();

  const pages = usePages<Edible>({
    search: JSON.stringify([term, filters, country, withScores]),
    isEnabled,
    async fetchPage(page) {
      const searchRequest = {
        country,
        search_term: term,
        ...transformFiltersToSearchAPI(filters, isLogging),
        edible_type: transformEdibleTypeToAPI(filters.category),
        page,
        size: PAGE_SIZE,
        source: 'CLASSIC' as const,
      };
      const { data, error } = await search({ searchRequest, withScores });
      trackSearchResultsFetched({ term, filters, page, count: data?.count });
      if (!data) throw error;
      if (page === 0) {
        dispatch(setSearchId(data.searchId));
        announce(t('eatables-search.found', { count: data.count ?? 0 }));
      }
      return { items: data.edibles, isLast: data.isLastPage };
    },
  });
  useSearchFailureMessage(pages);
  return pages;
}
