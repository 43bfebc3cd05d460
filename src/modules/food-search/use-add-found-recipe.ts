import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

import { useLazyGetByRecipeIdQuery } from '~/services/recipe-controller/endpoints';
import { useNavigateToAddMealAndAddRecipe } from '~/shared/search-stack/use-navigate-to-add-meal-and-add-recipe';

/** Returns what puts a found recipe into the meal, once all of it has come. By then the member may want something else. */
export function useAddFoundRecipe(onAdd?: () => void) {
  const [getRecipe] = useLazyGetByRecipeIdQuery();
  const addRecipe = useNavigateToAddMealAndAddRecipe();
  const lastPick = useRef(0);
  // Whatever else is picked leads away from the screen.
  useFocusEffect(
    useCallback(
      () => () => {
        lastPick.current += 1;
      },
      [],
    ),
  );

  return useCallback(
    async (id: string) => {
      lastPick.current += 1;
      const pick = lastPick.current;
      const { data: recipe } = await getRecipe({ id }, true);
      if (!recipe || lastPick.current !== pick) return;
      onAdd?.();
      addRecipe({ recipe, source: 'meal_logging', isNewRecipe: false });
    },
    [getRecipe, addRecipe, onAdd],
  );
}
