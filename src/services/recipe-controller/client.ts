import { createServiceClient } from '~/services/base/create-service-client';

export const recipeServiceTagType = 'RecipeService';

export const recipeControllerApi = createServiceClient({
  reducerPath: 'recipeControllerApi',
  path: '/recipe-service/public/recipes',
  tagTypes: [recipeServiceTagType],
});

/** Tag for all pages of the member's own recipes. */
export const customRecipePages = { type: recipeServiceTagType, id: 'LIST-CUSTOM-RECIPES' } as const;

export const recipeTag = (id: string) => ({ type: recipeServiceTagType, id }) as const;
