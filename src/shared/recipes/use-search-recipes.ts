import { useState } from 'react';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { DEFAULT_STUDY_COUNTRY } from '~/domain/test-programme/study';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import { useLazySearchRecipesQuery } from '~/services/recipe-service/endpoints';
import { usePages } from '~/shared/lists/use-pages';
import { useStudyCountry } from '~/store/slices/auth-selectors';
import { selectRecipeFilter, type RecipeFilter } from '~/store/slices/browse';
import { useAppSelector } from '~/store/store';

import { recipeFilterAnalytics } from './recipe-filter-analytics';

interface Options {
  filter: RecipeFilter;
  pageSize?: number;
  /** Milliseconds without a change before the service is asked. */
  debounceTime?: number;
}

/**
 * Searches the recipe catalogue with a filter and the member's search term. Loads the results page by page.
 */
export function useSearchRecipesWithFilter({ filter, pageSize = 20, debounceTime = 500 }: Options) {
  const country = useStudyCountry() ?? DEFAULT_STUDY_COUNTRY;
  const [searchRecipes] = useLazySearchRecipesQuery({ selectFromResult: () => ({}) });
  const [searchTerm, setRecipeSearchTerm] = useState('');
  const requiresLongerSearchTerm = searchTerm.length === 1 || searchTerm.length === 2;

  const pages = usePages({
    search: JSON.stringify([filter, searchTerm, country]),
    isEnabled: !requiresLongerSearchTerm,
    pause: debounceTime,
    async fetchPage(page) {
      const request = { filter, searchTerm, page, size: pageSize, country };
      const { recipes: items } = await searchRecipes(request, true).unwrap();
      analyticsService.track({
        type: 'recipe_search_results_fetched',
        ...recipeFilterAnalytics(filter),
        page_count: items.length,
        query: searchTerm,
        page,
        country,
      });
      return { items, isLast: items.length < pageSize };
    },
    onFailure: sentryService.reportAs({ title: 'FoodBrowse Error' }),
  });
  return { ...pages, filter, searchTerm, requiresLongerSearchTerm, setRecipeSearchTerm };
}

/** Searches with the filter that the browse screens share. */
export const useSearchRecipes = ({ pageSize }: Pick<Options, 'pageSize'> = {}) =>
  useSearchRecipesWithFilter({ filter: useAppSelector(selectRecipeFilter), pageSize });
