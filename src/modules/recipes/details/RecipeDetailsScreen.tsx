import { skipToken } from '@reduxjs/toolkit/query';
import { useEffect, useEffectEvent, useRef } from 'react';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { useGetByRecipeIdQuery } from '~/services/recipe-controller/endpoints';
import type { ServerRecipe } from '~/services/recipe-controller/types';
import { scoreNumberOf } from '~/shared/favourites/favourite-recipes';
import type { Query } from '~/shared/lists/Loaded';
import { FoodsTabProvider } from '~/shared/search-stack/FoodsTabContext';
import { RecipesSelectors, setRecipe } from '~/store/slices/recipe';
import { useAppDispatch, useAppSelector } from '~/store/store';
import { useAppRoute } from '~/utils/navigation';

import { RecipeScreen } from './RecipeScreen';

/** Shows a recipe of the catalogue, or one that another member has shared. */
export function RecipeDetailsScreen() {
  const { recipeId, source, foodsTabContextValues } = useAppRoute<'RecipeDetails'>().params;
  const query = useRecipe(recipeId);
  const { currentData: recipe, isFetching } = query;

  const trackView = useEffectEvent(() =>
    analyticsService.track({
      type: 'recipe-details-viewed',
      recipeName: recipe?.name ?? '',
      recipeOrigin: recipe?.origin,
      recipeTags: recipe?.tags,
      source,
      score: recipe && scoreNumberOf(recipe),
      ...foodsTabContextValues,
    }),
  );
  // Tracks the view when the page opens, and again when the whole recipe has loaded.
  const isOpening = useRef(true);
  useEffect(() => {
    if (isOpening.current || !isFetching) trackView();
    isOpening.current = false;
  }, [isFetching]);

  return (
    <FoodsTabProvider value={foodsTabContextValues}>
      <RecipeScreen
        query={query}
        source={source}
        // Recipes of the catalogue have no `updated_at`.
        isShared={recipe !== undefined && 'updated_at' in recipe}
      />
    </FoodsTabProvider>
  );
}

/**
 * Loads the recipe. Until it has arrived, or without a network, returns the version that the app already
 * knows.
 */
function useRecipe(id: string): Query<ServerRecipe> {
  const dispatch = useAppDispatch();
  const query = useGetByRecipeIdQuery(id ? { id } : skipToken, {
    refetchOnMountOrArgChange: true,
  });
  const { currentData } = query;
  useEffect(() => {
    if (currentData) dispatch(setRecipe(currentData));
  }, [dispatch, currentData]);
  const seen = useAppSelector((state) => RecipesSelectors.selectById(state, id)) as ServerRecipe | undefined;
  return { ...query, currentData: currentData ?? seen };
}
