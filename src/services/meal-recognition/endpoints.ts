import type { PlainDish } from '~/domain/meal/dish';
import type { FoodCountry } from '~/services/base/country';
import { plainPost } from '~/services/base/plain-request';

import { mealRecognitionServiceApi } from './client';
import { transformMealRecognitionResponse, transformRecipeFromPhotoResponse } from './transforms';
import type { RecognisedMeal, RecognisedRecipe, SwapReport } from './types';

type PhotoArgument = { imageUrl: string; photoId: string; country: FoodCountry };

export const mealRecognitionEndpoints = mealRecognitionServiceApi.injectEndpoints({
  endpoints: (build) => ({
    mealFromPhoto: build.mutation<PlainDish | null, PhotoArgument, RecognisedMeal | null>({
      query: (params) => ({ url: '/public/app/meal-from-photo', method: 'POST', params }),
      transformResponse: transformMealRecognitionResponse,
    }),
    recipeFromPhoto: build.mutation<
      ReturnType<typeof transformRecipeFromPhotoResponse>,
      PhotoArgument,
      RecognisedRecipe
    >({
      query: (params) => ({ url: '/public/app/recipe-from-photo', method: 'POST', params }),
      transformResponse: transformRecipeFromPhotoResponse,
    }),
    /** `body` is the text as the member typed it. */
    recipeFromDescription: build.mutation<
      ReturnType<typeof transformRecipeFromPhotoResponse>,
      { body: string; country: FoodCountry },
      RecognisedRecipe
    >({
      query: ({ body, country }) => ({
        url: '/public/app/recipe-from-description',
        method: 'POST',
        params: { country },
        body,
      }),
      transformResponse: transformRecipeFromPhotoResponse,
    }),
    /** Tells the service which dish of a logged meal is based on which suggestion. */
    linkMealToSuggestion: build.mutation<unknown, { dishId: string; mealId: string; suggestionId: string }>({
      query: (params) => ({ url: '/public/app/link-meal-to-suggestion', method: 'POST', params }),
    }),
    addNewSwap: build.mutation<unknown, SwapReport[]>({
      query: (body) => ({ url: '/public/app/v1/swaps', method: 'POST', body }),
    }),

    // No screen uses these endpoints of the service.
    mealFromPhotoV3: build.mutation(plainPost('/public/app/v3/meal-from-photo')),
    mealFromPhotoV2: build.mutation(plainPost('/public/app/v2/meal-from-photo')),
    mealFromImage: build.mutation(plainPost('/public/app/image')),
    syncMealSuggestionsToVespa: build.mutation(plainPost('/public/sync-meal-suggestion-vespa')),
  }),
});

export const { useMealFromPhotoMutation, useRecipeFromPhotoMutation, useRecipeFromDescriptionMutation } =
  mealRecognitionEndpoints;
