import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import type { Recipe } from '~/domain/meal/recipe';
import { afterInteractions } from '~/platform/deferred-work';
import { useRecipeInEdit } from '~/shared/in-edit/in-edit';
import { prepareRecipeToView, useRecipeInEditSelector } from '~/store/slices/recipe-edit';

import { scoreRecipeInEdit } from './score-recipe';

/**
 * The recipe that the editor was opened for. A link may lead from there to another recipe, which then takes its place
 * in the store: with the editor in view again, its own is put back as the member left it.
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
    // What was changed shows first.
    const score = () => void dispatch(scoreRecipeInEdit({ number_of_servings, servings }));
    return isInStore ? afterInteractions(score) : undefined;
  }, [dispatch, isInStore, number_of_servings, servings]);
  return own;
}
