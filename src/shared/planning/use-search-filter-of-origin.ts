import { use } from 'react';

import { SearchScreenContext } from '~/shared/search-stack/SearchScreenContext';
import { rawSearchFilter } from '~/store/slices/search';
import { useAppSelector } from '~/store/store';

/**
 * Returns the filter of the search in which a recipe was found, for analytics. `undefined` outside that
 * search.
 */
export function useSearchFilterOfOrigin() {
  const filter = useAppSelector(rawSearchFilter) ?? 'all';
  const { searchScreenVariant } = use(SearchScreenContext);
  return searchScreenVariant === 'FoodAndRecipeSearchScreen' ? filter : undefined;
}
