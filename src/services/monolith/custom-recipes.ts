import type { Dispatch } from '@reduxjs/toolkit';

import { dataOrUndefined } from '~/services/base/data-or-undefined';
import { CHANGED_SINCE } from '~/services/base/fetch-error';
import { planningApi, planningTagTypes } from '~/services/planning/client';
import { updateProgramChallenge } from '~/services/programs/update-user-program';
import { customRecipePages, recipeControllerApi, recipeTag } from '~/services/recipe-controller/client';
import type { CustomRecipe } from '~/services/recipe-controller/types';

import { apiTagTypes, baseApi, HEART_TIMEOUT_MS } from './client';

const SEVEN_DAYS_S = 604_800;

const { customRecipes } = apiTagTypes;

const fullList = { type: customRecipes, id: 'LIST' };
const pages = { type: customRecipes, id: 'PARTIAL-LIST' };
const recipeAt = (id: string) => `/kiv_app/v3/custom-recipes/${encodeURIComponent(id)}/`;
const tagsOf = (recipes: readonly CustomRecipe[] = []) =>
  recipes.map(({ id }) => ({ type: customRecipes, id }));

/** Changes the cached list of the member's recipes. */
export const editFullList = (edit: (recipes: CustomRecipe[]) => CustomRecipe[]) =>
  customRecipesApi.util.updateQueryData('listAllCustomRecipes', undefined, edit);

const editInList = (id: string, changes: Partial<CustomRecipe>) =>
  editFullList((recipes) => recipes.map((recipe) => (recipe.id === id ? { ...recipe, ...changes } : recipe)));

/** Shows the saved version on the recipe's own screen, before that has reloaded. */
const showSaved = (saved: CustomRecipe) =>
  customRecipesApi.util.updateQueryData('getCustomRecipesById', { id: saved.id }, () => saved);

const refreshPages = () => recipeControllerApi.util.invalidateTags([customRecipePages]);

/**
 * Reloads the responses of the planning and recipe services that contain this recipe: the plans with their
 * scores, the pages of the member's recipes, and the recipe itself.
 */
function refreshPlansAndRecipes(dispatch: Dispatch, id: string) {
  dispatch(planningApi.util.invalidateTags([{ type: customRecipes, id }, planningTagTypes.planScore]));
  dispatch(recipeControllerApi.util.invalidateTags([customRecipePages, recipeTag(id)]));
}

/**
 * Reloads a shared recipe if its owner has changed it since the member opened it. The backend then marks the
 * new copy as edited, so the recipe's screen would offer to save another copy of the old version.
 */
function refreshChangedOriginal(dispatch: Dispatch, sent: CustomRecipe, saved: CustomRecipe) {
  const id = saved.cloned_from_reference_recipe_id;
  if (!id || sent.is_edited || !saved.is_edited) return;
  dispatch(baseApi.util.invalidateTags([{ type: customRecipes, id }]));
  dispatch(recipeControllerApi.util.invalidateTags([recipeTag(id)]));
}

export const countSavedRecipe = (itemId: string) =>
  updateProgramChallenge({ itemId, actionType: 'SAVE', actionEntity: 'RECIPE' });

export const customRecipesApi = baseApi.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    listAllCustomRecipes: build.query<CustomRecipe[], void>({
      query: () => '/kiv_app/v3/custom-recipes/list-all/',
      providesTags: (recipes) => [fullList, ...tagsOf(recipes)],
      keepUnusedDataFor: SEVEN_DAYS_S,
    }),
    /** The service returns the member's own recipes at this address, too. */
    getCustomRecipesById: build.query<CustomRecipe, { id: string }>({
      query: ({ id }) => ({
        url: `/kiv_app/v3/reference-recipes/${encodeURIComponent(id)}/`,
        params: { with_scores: true },
      }),
      providesTags: (recipe) => (recipe ? tagsOf([recipe]) : []),
      keepUnusedDataFor: SEVEN_DAYS_S,
    }),
    addFavouriteRecipe: build.mutation<CustomRecipe, CustomRecipe>({
      query: (recipe) => ({
        url: '/kiv_app/v3/custom-recipes/',
        method: 'POST',
        body: { ...recipe, is_favourite: true },
        timeout: HEART_TIMEOUT_MS,
      }),
      invalidatesTags: [fullList, pages],
      async onQueryStarted(recipe, { dispatch, queryFulfilled }) {
        dispatch(refreshPages());
        dispatch(editFullList((recipes) => [...recipes, recipe]));
        try {
          const { data: saved } = await queryFulfilled;
          void dispatch(
            customRecipesApi.util.upsertQueryData('getCustomRecipesById', { id: saved.id }, saved),
          );
          dispatch(refreshPages());
          refreshChangedOriginal(dispatch, recipe, saved);
          void dispatch(countSavedRecipe(recipe.id));
        } catch {
          dispatch(editFullList((recipes) => recipes.filter(({ id }) => id !== recipe.id)));
        }
      },
    }),
    setIsFavouriteCustomRecipe: build.mutation<CustomRecipe, { id: string; isFavourite: boolean }>({
      query: ({ id, isFavourite }) => ({
        url: recipeAt(id),
        method: 'PATCH',
        body: { is_favourite: isFavourite },
        timeout: HEART_TIMEOUT_MS,
      }),
      invalidatesTags: [fullList, pages],
      async onQueryStarted({ id, isFavourite }, { dispatch, getState, queryFulfilled }) {
        dispatch(refreshPages());
        const { data: list } = customRecipesApi.endpoints.listAllCustomRecipes.select()(getState());
        const former = list?.find((recipe) => recipe.id === id)?.is_favourite;
        dispatch(editInList(id, { is_favourite: isFavourite }));
        try {
          await queryFulfilled;
          // Repeats the change, because the list may have been reloaded before the change was saved.
          dispatch(editInList(id, { is_favourite: isFavourite }));
          dispatch(refreshPages());
          if (isFavourite) void dispatch(countSavedRecipe(id));
        } catch {
          dispatch(editInList(id, { is_favourite: former }));
        }
      },
    }),
    /**
     * Like `patchCustomRecipe`, fails with `CHANGED_SINCE` if the stored recipe is newer than `updated_at`,
     * the version that the member has edited.
     */
    updateCustomRecipe: build.mutation<CustomRecipe | null, CustomRecipe>({
      query: (recipe) => ({ url: recipeAt(recipe.id), method: 'PUT', body: recipe }),
      extraOptions: { expectedStatus: CHANGED_SINCE },
      invalidatesTags: (_recipe, _error, { id }) => [{ type: customRecipes, id }, pages],
      async onQueryStarted(changes, { dispatch, queryFulfilled }) {
        const saved = await dataOrUndefined(queryFulfilled);
        if (!saved) return;
        dispatch(showSaved(saved));
        refreshPlansAndRecipes(dispatch, saved.id);
        dispatch(editInList(changes.id, changes));
      },
    }),
    patchCustomRecipe: build.mutation<CustomRecipe | null, Partial<CustomRecipe> & { id: string }>({
      query: (changes) => ({ url: recipeAt(changes.id), method: 'PATCH', body: changes }),
      extraOptions: { expectedStatus: CHANGED_SINCE },
      invalidatesTags: (_recipe, _error, { id, name }) => [
        { type: customRecipes, id },
        ...(name === undefined ? [] : [pages]),
      ],
      async onQueryStarted(changes, { dispatch, queryFulfilled }) {
        const saved = await dataOrUndefined(queryFulfilled);
        if (!saved) return;
        dispatch(showSaved(saved));
        refreshPlansAndRecipes(dispatch, saved.id);
        dispatch(editInList(changes.id, changes));
      },
    }),

    // No screen uses this endpoint of the service.
    getCustomRecipes: build.query<CustomRecipe[], { page: number }>({
      query: ({ page }) => ({ url: '/kiv_app/v3/custom-recipes/', params: { page } }),
    }),
  }),
});

export const {
  useListAllCustomRecipesQuery,
  useGetCustomRecipesByIdQuery,
  useAddFavouriteRecipeMutation,
  useSetIsFavouriteCustomRecipeMutation,
  useUpdateCustomRecipeMutation,
  usePatchCustomRecipeMutation,
} = customRecipesApi;
