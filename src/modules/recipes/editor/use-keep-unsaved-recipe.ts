import { useEffect } from 'react';

import type { Recipe } from '~/domain/meal/recipe';
import { hasRecipeBeenEdited } from '~/shared/recipes/custom-recipe';
import { forgetUnsavedRecipe, keepUnsavedRecipe, type ImportInfo } from '~/store/slices/recipe-edit';
import { useAppDispatch } from '~/store/store';

interface Options {
  recipe: Partial<Recipe>;
  /** As it is stored. */
  saved: Recipe | undefined;
  isNewRecipe: boolean;
  importInfo?: ImportInfo;
}

/** Keeps what the member has written until they leave the editor: an app that is closed never gets that far. */
export function useKeepUnsavedRecipe({ recipe, saved, isNewRecipe, importInfo }: Options) {
  const dispatch = useAppDispatch();
  const { id } = recipe;
  useEffect(() => {
    const { name, servings } = recipe;
    const hasContent = isNewRecipe ? Boolean(name || servings?.length) : saved !== undefined;
    if (id && hasContent && hasRecipeBeenEdited({ originalRecipe: saved, compareTo: recipe })) {
      dispatch(keepUnsavedRecipe({ recipe: { ...recipe, id }, isNewRecipe, importInfo }));
    }
  }, [dispatch, id, recipe, saved, isNewRecipe, importInfo]);

  useEffect(
    () => () => {
      if (id) dispatch(forgetUnsavedRecipe(id));
    },
    [dispatch, id],
  );
}
