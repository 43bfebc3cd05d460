import { apiTagTypes, baseApi, HEART_TIMEOUT_MS } from '~/services/monolith/client';
import { countSavedRecipe, customRecipesApi, editFullList } from '~/services/monolith/custom-recipes';

import { customRecipePages, recipeControllerApi, recipeTag } from './client';
import type { CustomRecipe, RecipeCard, ServerRecipe } from './types';

const { customRecipes } = apiTagTypes;

interface CustomRecipePage {
  /** From 1. */
  page: number;
  pageSize?: number;
  withScores?: boolean;
  orderByRecent?: boolean;
}

export const recipeControllerEndpoints = recipeControllerApi.injectEndpoints({
  endpoints: (build) => ({
    getByRecipeId: build.query<ServerRecipe, { id: string; withScores?: boolean }>({
      query: ({ id, withScores }) => ({
        url: `/${encodeURIComponent(id)}`,
        params: { with_scores: withScores },
      }),
      providesTags: (_recipe, _error, { id }) => [recipeTag(id)],
    }),
    /** Returns the recipes by id. */
    batchGetRecipesById: build.query<{ recipes: Record<string, ServerRecipe> }, { ids: string[] }>({
      query: ({ ids }) => ({ url: '/batchRetrieve', method: 'POST', body: { recipe_ids: ids } }),
    }),
    getCustomRecipes: build.query<CustomRecipe[], CustomRecipePage>({
      query: ({ page, pageSize, withScores, orderByRecent }) => ({
        url: '/custom',
        params: { page, page_size: pageSize, with_scores: withScores, order_by_recent: orderByRecent },
      }),
      providesTags: [customRecipePages],
    }),
    getByFoodParent: build.query<RecipeCard[], { foodId: string; country?: string; withScores?: boolean }>({
      query: ({ foodId, country, withScores }) => ({
        url: `/byFoodParent/${encodeURIComponent(foodId)}`,
        params: { country, with_scores: withScores },
      }),
    }),
    /**
     * Saves a copy of the recipe among the member's own recipes. If they already have one, only marks it as a
     * favourite.
     */
    favouriteRecipe: build.mutation<CustomRecipe, { id: string }>({
      query: ({ id }) => ({
        url: `/${encodeURIComponent(id)}/favourite`,
        method: 'POST',
        timeout: HEART_TIMEOUT_MS,
      }),
      invalidatesTags: [customRecipePages],
      async onQueryStarted({ id }, { dispatch, getState, queryFulfilled }) {
        const { data: all } = customRecipesApi.endpoints.listAllCustomRecipes.select()(getState() as never);
        const present = all?.find((recipe) => recipe.id === id);
        const without = (recipes: CustomRecipe[]) => recipes.filter((recipe) => recipe.id !== id);
        dispatch(recipeControllerApi.util.invalidateTags([customRecipePages]));
        dispatch(
          editFullList((recipes) => (present ? without(recipes) : [...recipes, { id, is_favourite: true }])),
        );
        try {
          const { data: copy } = await queryFulfilled;
          dispatch(editFullList((recipes) => recipes.map((recipe) => (recipe.id === id ? copy : recipe))));
          dispatch(
            baseApi.util.invalidateTags([
              { type: customRecipes, id: 'LIST' },
              { type: customRecipes, id: 'PARTIAL-LIST' },
              { type: customRecipes, id: copy.id },
            ]),
          );
          void dispatch(countSavedRecipe(copy.id));
        } catch {
          dispatch(editFullList((recipes) => (present ? [...recipes, present] : without(recipes))));
        }
      },
    }),
  }),
});

export const {
  useGetByRecipeIdQuery,
  useLazyGetByRecipeIdQuery,
  useBatchGetRecipesByIdQuery,
  useGetCustomRecipesQuery,
  useLazyGetCustomRecipesQuery,
  useGetByFoodParentQuery,
  useFavouriteRecipeMutation,
} = recipeControllerEndpoints;
