import { useEffect, useEffectEvent } from 'react';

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
  /** Who leaves meanwhile has not given it up. */
  isOnItsWay: boolean;
  importInfo?: ImportInfo;
}

/** Keeps what the member has written until they leave the editor: an app that is closed never gets that far. */
export function useKeepUnsavedRecipe({ recipe, original, isNewRecipe, isOnItsWay, importInfo }: Options) {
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

  const leave = useEffectEvent((left: string) => {
    if (!isOnItsWay) dispatch(forgetUnsavedRecipe(left));
  });
  useEffect(() => (id ? () => leave(id) : undefined), [id]);
}
