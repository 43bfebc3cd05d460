import { useMemo } from 'react';
import { useStore } from 'react-redux';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { ResultType } from '~/domain/meal/edibles-filters';
import type { Edible } from '~/services/edibles-search/types';
import { originForRecipe } from '~/shared/recipes/custom-recipe';
import type { RootState } from '~/store/root-reducer';
import type { EdiblesSearchFilters } from '~/store/slices/edibles-search';

const propertiesOf = ({ nutrition, mealTypes, diet, totalTime }: EdiblesSearchFilters) => ({
  search_filter_nutrition: nutrition,
  search_filter_meal_types: mealTypes,
  search_filter_diet: diet,
  search_filter_total_time: totalTime,
});

interface FetchedPage {
  term: string | null;
  filters: EdiblesSearchFilters;
  page: number;
  /** How many there are on all pages; absent when the request failed. */
  count?: number;
}

export const trackSearchResultsFetched = ({ term, filters, page, count }: FetchedPage) =>
  analyticsService.track({
    type: 'edibles_search_results_fetched',
    query: term,
    count,
    page,
    searchEngine: 'vespa',
    search_tab: filters.category,
    ...propertiesOf(filters),
  });

/** The control that changed the filters. */
export type FilterComponent = 'initial_load' | 'quick_access_bar' | 'filter_overlay';

/** What the member does in the search of foods and recipes. */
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
          ...propertiesOf(filters),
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
          ...propertiesOf(searchFilters),
        });
      },
      /** As it was before the press. */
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
          ...propertiesOf(searchFilters),
          recipeOrigin: item.type === ResultType.Recipe ? originForRecipe(item) : undefined,
          recipeTags: item.tags,
        });
      },
    };
  }, [getState]);
}
