import { useCallback, useMemo } from 'react';
import { useStore } from 'react-redux';

import { customRecipesApi, useListAllCustomRecipesQuery } from '~/services/monolith/custom-recipes';
import { recipeControllerEndpoints } from '~/services/recipe-controller/endpoints';
import { useSaveOrUpdateCustomRecipeHandler } from '~/shared/recipes/use-save-recipe';
import type { RootState } from '~/store/root-reducer';
import { useAppDispatch } from '~/store/store';

import {
  isCopyOf,
  isFavouriteCopyOf,
  isFavouriteRecipe,
  scoreNumberOf,
  type FavouritableRecipe,
} from './favourite-recipes';
import { oneAtATime } from './one-at-a-time';
import { readOwnRecipes } from './read-own-recipes';
import { useRecipeMessages } from './use-recipe-messages';

interface Options {
  /** Sent to analytics when a recipe is saved. */
  source: string;
  showMessages?: boolean;
}

const { setIsFavouriteCustomRecipe } = customRecipesApi.endpoints;
const { favouriteRecipe } = recipeControllerEndpoints.endpoints;

// The hook of a mutation would re-render all cards while the request is running.
const setIsFavourite = (id: string, isFavourite: boolean) =>
  setIsFavouriteCustomRecipe.initiate({ id, isFavourite }, { track: false });

/**
 * Returns the member's favourite recipes, and functions that change them. Meant for screens with many hearts.
 */
export function useFavouriteRecipes(options: Options) {
  const { data: all } = useListAllCustomRecipesQuery();
  const customRecipes = useMemo(() => all?.filter(isFavouriteRecipe) ?? [], [all]);
  return { customRecipes, ...useChangeFavouriteRecipes(options) };
}

/**
 * Returns functions that add and remove favourite recipes. Unlike `useFavouriteRecipes`, doesn't re-render
 * the component when favourites change. The service creates the member's copy of a recipe.
 */
export function useChangeFavouriteRecipes({ source, showMessages = true }: Options) {
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const saveAsNew = useSaveOrUpdateCustomRecipeHandler({ type: 'save-as-new', source });
  const messages = useRecipeMessages(showMessages);

  const favourite = useCallback(
    ({ recipe, newCustomRecipe = false }: { recipe: FavouritableRecipe; newCustomRecipe?: boolean }) =>
      oneAtATime(recipe.id ?? '', async () => {
        const { score: _, ...content } = recipe;
        const save = async () => {
          if (newCustomRecipe) return saveAsNew(content, scoreNumberOf(recipe) || undefined);
          const { id } = recipe;
          if (!id) throw new Error('Unable to favourite recipe');
          const copy = (await dispatch(readOwnRecipes())).filter(isFavouriteRecipe).find(isCopyOf(id));
          return copy
            ? dispatch(setIsFavourite(copy.id, true)).unwrap()
            : dispatch(favouriteRecipe.initiate({ id }, { track: false })).unwrap();
        };
        try {
          const saved = await save();
          messages.sayFavourited();
          return saved;
        } catch (cause) {
          messages.sayNotFavourited(cause);
          return undefined;
        }
      }),
    [dispatch, saveAsNew, messages],
  );

  const unfavourite = useCallback(
    ({ recipe: { id = '' } }: { recipe: { id?: string } }) =>
      oneAtATime(id, async () => {
        // Uses the list that the heart shows. Loading a new one could take long.
        const { data } = customRecipesApi.endpoints.listAllCustomRecipes.select()(getState());
        const copy = data?.find(isFavouriteCopyOf(id));
        if (!copy) return undefined;
        const { error } = await dispatch(setIsFavourite(copy.id, false));
        if (error) messages.sayNotUnfavourited();
        else messages.sayUnfavourited();
        return !error;
      }),
    [dispatch, getState, messages],
  );

  return { favourite, unfavourite };
}
