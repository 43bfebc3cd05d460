import { useEffect, useRef } from 'react';

import type { Recipe } from '~/domain/meal/recipe';
import { useRecipeInEdit } from '~/shared/in-edit/in-edit';
import { hasRecipeBeenEdited } from '~/shared/recipes/custom-recipe';
import {
  forgetUnsavedRecipe,
  keepUnsavedRecipe,
  type ImportInfo,
  type StoredRecipe,
} from '~/store/slices/recipe-edit';

interface Options {
  recipe: Partial<Recipe>;
  /** As it was stored when the edit began. */
  original: StoredRecipe | undefined;
  isNewRecipe: boolean;
  importInfo?: ImportInfo;
}

/**
 * Keeps what the member has written: the app may be closed in the middle of it, and a link may lead away from the editor
 * for good. Returns what says that the member is done with it, so that it goes with the editor.
 */
export function useKeepUnsavedRecipe({ recipe, original, isNewRecipe, importInfo }: Options) {
  const { dispatch } = useRecipeInEdit();
  const { id } = recipe;
  useEffect(() => {
    const { name, servings } = recipe;
    const hasContent = isNewRecipe ? Boolean(name || servings?.length) : original !== undefined;
    if (!id || !hasContent) return;
    const isEdited = hasRecipeBeenEdited({ originalRecipe: original, compareTo: recipe });
    dispatch(
      isEdited
        ? keepUnsavedRecipe({ recipe: { ...recipe, id }, isNewRecipe, original, importInfo })
        : forgetUnsavedRecipe(id),
    );
  }, [dispatch, id, recipe, original, isNewRecipe, importInfo]);

  const isDone = useRef(false);
  useEffect(
    () => () => {
      if (id && isDone.current) dispatch(forgetUnsavedRecipe(id));
    },
    [dispatch, id],
  );
  return () => {
    isDone.current = true;
  };
}
