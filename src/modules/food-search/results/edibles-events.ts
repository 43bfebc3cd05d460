import { analyticsService } from '~/analytics/classic/analytics-service';
import type { EdiblesSearchFilters } from '~/store/slices/edibles-search';

export const propertiesOfFilters = ({ nutrition, mealTypes, diet, totalTime }: EdiblesSearchFilters) => ({
  search_filter_nutrition: nutrition,
  search_filter_meal_types: mealTypes,
  search_filter_diet: diet,
  search_filter_total_time: totalTime,
});

interface FetchedPage {
  term: string | null;
  filters: EdiblesSearchFilters;
  page: number;
  /** Number of results on all pages. Missing if the request failed. */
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
    ...propertiesOfFilters(filters),
  });
