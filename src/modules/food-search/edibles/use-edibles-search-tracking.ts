import { useMemo } from 'react';
import { useStore } from 'react-redux';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { ResultType } from '~/domain/meal/edibles-filters';
import type { Edible } from '~/services/edibles-search/types';
import { originForRecipe } from '~/shared/recipes/custom-recipe';
import type { RootState } from '~/store/root-reducer';
import type { EdiblesSearchFilters } from '~/store/slices/edibles-search';

import { propertiesOfFilters } from '../results/edibles-events';

/** Where the filters were changed. */
export type FilterComponent = 'initial_load' | 'quick_access_bar' | 'filter_overlay';

/** Returns functions that report what the member does in the search for foods and recipes. */
export function useEdiblesSearchTracking() {
  const { getState } = useStore<RootState>();
  return useMemo(() => {
    const current = () => getState().ediblesSearch;
    return {
      trackSearchFiltersUpdated(component: FilterComponent, change: Partial<EdiblesSearchFilters> = {}) {
        const filters = { ...current().searchFilters, ...change };
        analyticsService.track({
          type: 'edibles_search_filter_updated',
          source: 'search_edibles',
          component,
          search_filter_category: filters.category,
          ...propertiesOfFilters(filters),
        });
      },
      trackSearchItemSelection({ type, id }: Edible, index: number) {
        const { searchTerm, searchFilters } = current();
        analyticsService.track({
          type: 'edibles_search_result_selected',
          query: searchTerm,
          index,
          item: type,
          item_id: id,
          search_tab: searchFilters.category,
          ...propertiesOfFilters(searchFilters),
        });
      },
      /** `item` is the item as it was before the member pressed the heart. */
      trackSearchResultsFavourited(item: Edible & { isFavourited: boolean }) {
        const { searchFilters } = current();
        analyticsService.track({
          type: item.isFavourited ? 'item_unfavourited' : 'item_favourited',
          itemId: item.id,
          component: 'search_edibles',
          itemType: item.type,
          source: 'search_edibles',
          sourceOrigin: 'search_edibles',
          flow: 'edibles-search',
          search_filter_category: searchFilters.category,
          ...propertiesOfFilters(searchFilters),
          recipeOrigin: item.type === ResultType.Recipe ? originForRecipe(item) : undefined,
          recipeTags: item.tags,
        });
      },
    };
  }, [getState]);
}
