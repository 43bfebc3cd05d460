import { useEffect, useEffectEvent, useState } from 'react';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { DEFAULT_STUDY_COUNTRY } from '~/domain/test-programme/study';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import type { ServerRecipe } from '~/services/recipe-controller/types';
import { useLazySearchRecipesQuery } from '~/services/recipe-service/endpoints';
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

interface FoundRecipes {
  /** What was searched for: answers to anything else are no longer wanted. */
  search: string;
  /** How many of them have come. */
  pages: number;
  recipes: ServerRecipe[];
  hasFetchedAll: boolean;
  error?: unknown;
}

/** Without those that are in the list already: pages overlap when the service finds more meanwhile. */
function append(recipes: ServerRecipe[], more: ServerRecipe[]): ServerRecipe[] {
  const known = new Set(recipes.map(({ id }) => id));
  return [...recipes, ...more.filter(({ id }) => !known.has(id))];
}

/** The recipes of the catalogue that match a filter and what the member types, page by page. */
export function useSearchRecipesWithFilter({ filter, pageSize = 20, debounceTime = 500 }: Options) {
  const country = useStudyCountry() ?? DEFAULT_STUDY_COUNTRY;
  const [searchRecipes, { isFetching, isLoading }] = useLazySearchRecipesQuery();
  const [searchTerm, setRecipeSearchTerm] = useState('');
  const search = JSON.stringify([filter, searchTerm, country]);

  const nothing: FoundRecipes = { search, pages: 0, recipes: [], hasFetchedAll: false };
  const [lastFound, setFound] = useState(nothing);
  const found = lastFound.search === search ? lastFound : nothing;
  const [lastWanted, setWanted] = useState({ search, page: 0 });
  const page = lastWanted.search === search ? lastWanted.page : 0;

  const requiresLongerSearchTerm = searchTerm.length === 1 || searchTerm.length === 2;
  const isWaiting = !requiresLongerSearchTerm && !found.hasFetchedAll && found.pages <= page;

  const request = useEffectEvent(() =>
    searchRecipes({ filter, searchTerm, page, size: pageSize, country }, true),
  );
  const show = useEffectEvent(({ data, error }: Awaited<ReturnType<typeof searchRecipes>>) => {
    if (!data) {
      sentryService.captureException({ title: 'FoodBrowse Error', cause: error });
      return setFound({ ...found, hasFetchedAll: true, error });
    }
    const { recipes } = data;
    setFound({
      search,
      pages: page + 1,
      recipes: page === 0 ? recipes : append(found.recipes, recipes),
      hasFetchedAll: recipes.length < pageSize,
    });
    analyticsService.track({
      type: 'recipe_search_results_fetched',
      ...recipeFilterAnalytics(filter),
      page_count: recipes.length,
      query: searchTerm,
      page,
      country,
    });
  });

  useEffect(() => {
    if (!isWaiting) return;
    let isOver = false;
    const pause = setTimeout(async () => {
      const answer = await request();
      if (!isOver) show(answer);
    }, debounceTime);
    return () => {
      isOver = true;
      clearTimeout(pause);
    };
  }, [isWaiting, search, page, debounceTime]);

  return {
    recipes: found.recipes,
    filter,
    searchTerm,
    page,
    isFetching,
    isLoading,
    isDebouncing: isWaiting && !isFetching,
    hasFetchedAll: found.hasFetchedAll,
    error: found.error,
    requiresLongerSearchTerm,
    setRecipeSearchTerm,
    fetchNextPage() {
      if (!found.hasFetchedAll && !isWaiting) setWanted({ search, page: page + 1 });
    },
  };
}

/** Under the filter that the browse screens share. */
export const useSearchRecipes = ({ pageSize }: Pick<Options, 'pageSize'> = {}) =>
  useSearchRecipesWithFilter({ filter: useAppSelector(selectRecipeFilter), pageSize });
