import type { CustomRecipe } from '~/services/recipe-controller/types';

import { recipeImportApi } from './client';

/** If `recipe` is missing or `null`, the import has failed. */
export interface RecipeImport {
  recipe?: CustomRecipe | null;
}

export interface RecipeSchema {
  title: string;
  /** One line of text per ingredient. */
  ingredients: string[];
  instructions_list: string[];
}

export const recipeImportEndpoints = recipeImportApi.injectEndpoints({
  endpoints: (build) => ({
    importRecipeFromWeb: build.mutation<RecipeImport, { url: string; country: string }>({
      query: ({ url, country }) => ({
        url: '/import-recipe-from-web/',
        method: 'POST',
        params: { country },
        body: { url },
      }),
    }),
    importRecipeFromSchema: build.mutation<RecipeImport, { schema: RecipeSchema; country: string }>({
      query: ({ schema, country }) => ({
        url: '/import-recipe-from-schema/',
        method: 'POST',
        params: { country },
        body: schema,
      }),
    }),
  }),
});

export const { useImportRecipeFromWebMutation, useImportRecipeFromSchemaMutation } = recipeImportEndpoints;
