import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import type { Recipe } from '~/domain/meal/recipe';
import { afterInteractions } from '~/platform/deferred-work';
import { useRecipeInEdit } from '~/shared/in-edit/in-edit';
import { prepareRecipeToView, useRecipeInEditSelector } from '~/store/slices/recipe-edit';

import { scoreRecipeInEdit } from './score-recipe';

/**
 * Returns the recipe for which the editor was opened. A link may open another recipe, which replaces this one
 * in the store. When the editor is visible again, this hook restores its own recipe with the member's
 * changes.
 */
export function useOwnRecipe(): Partial<Recipe> {
  const { dispatch } = useRecipeInEdit();
  const inStore = useRecipeInEditSelector();
  const [own, setOwn] = useState(inStore);
  const isInStore = inStore.id === own.id;
  if (isInStore && inStore !== own) setOwn(inStore);

  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused && !isInStore && own.id) dispatch(prepareRecipeToView({ ...own, id: own.id }));
  }, [dispatch, isFocused, isInStore, own]);

  const { number_of_servings, servings } = own;
  useEffect(() => {
    // Shows the change first, and then requests the score.
    const score = () => void dispatch(scoreRecipeInEdit({ number_of_servings, servings }));
    return isInStore ? afterInteractions(score) : undefined;
  }, [dispatch, isInStore, number_of_servings, servings]);
  return own;
}
