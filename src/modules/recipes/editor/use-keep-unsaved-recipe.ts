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
  /** The saved recipe, without the member's changes. */
  original: StoredRecipe | undefined;
  isNewRecipe: boolean;
  importInfo?: ImportInfo;
}

/**
 * Keeps unsaved changes, in case the app is closed or a link leads away from the editor.
 *
 * Returns a function to call when the member no longer needs them. They are then deleted when the editor
 * closes.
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
