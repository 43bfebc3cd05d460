import type { ServerRecipe } from '~/services/recipe-controller/types';

import { apiTagTypes, baseApi } from './client';

const PATH = '/kiv_app/v3/reference-recipes/';
const ONE_DAY_S = 86_400;
const QUARTER_HOUR_S = 900;

const { referenceRecipes } = apiTagTypes;

interface RecipeList {
  origin?: string;
  withScores?: boolean;
  allowPrivate?: boolean;
  country?: string;
}

// No screen uses these endpoints of the service.
export const referenceRecipesApi = baseApi.injectEndpoints({
  endpoints: (build) => ({
    getReferenceRecipes: build.query<ServerRecipe[], RecipeList>({
      query: ({ origin, withScores, allowPrivate, country }) => ({
        url: PATH,
        params: { origin, with_scores: withScores, allow_private: allowPrivate, country },
      }),
      keepUnusedDataFor: ONE_DAY_S,
      providesTags: (recipes = []) => [
        { type: referenceRecipes, id: 'PARTIAL-LIST' },
        ...recipes.map(({ id }) => ({ type: referenceRecipes, id })),
      ],
    }),
    getReferenceRecipeById: build.query<ServerRecipe, { id: string }>({
      query: ({ id }) => ({ url: `${PATH}${encodeURIComponent(id)}/`, params: { with_scores: true } }),
      keepUnusedDataFor: QUARTER_HOUR_S,
      providesTags: (recipe) => (recipe ? [{ type: referenceRecipes, id: recipe.id }] : []),
    }),
    getRelatedUpdatedRecipesForFood: build.query<ServerRecipe[], { foodId: string; withScores?: boolean }>({
      query: ({ foodId, withScores }) => ({
        url: `${PATH}search_by_food_parent/`,
        params: { food_id: foodId, with_scores: withScores },
      }),
      keepUnusedDataFor: QUARTER_HOUR_S,
    }),
  }),
});
