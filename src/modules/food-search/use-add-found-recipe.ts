import { useCallback } from 'react';

import { useLazyGetByRecipeIdQuery } from '~/services/recipe-controller/endpoints';
import { useNavigateToAddMealAndAddRecipe } from '~/shared/search-stack/use-navigate-to-add-meal-and-add-recipe';

import { useLatestWish } from './use-latest-wish';

/** Returns what puts a found recipe into the meal, once all of it has come. By then the member may want something else. */
export function useAddFoundRecipe(onAdd?: () => void) {
  const [getRecipe] = useLazyGetByRecipeIdQuery();
  const addRecipe = useNavigateToAddMealAndAddRecipe();
  const beginWish = useLatestWish();

  return useCallback(
    async (id: string) => {
      const isStillWanted = beginWish();
      const { data: recipe } = await getRecipe({ id }, true);
      if (!recipe || !isStillWanted()) return;
      onAdd?.();
      addRecipe({ recipe, source: 'meal_logging', isNewRecipe: false });
    },
    [getRecipe, addRecipe, onAdd, beginWish],
  );
}
