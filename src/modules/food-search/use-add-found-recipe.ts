import { useCallback } from 'react';

import { useLazyGetByRecipeIdQuery } from '~/services/recipe-controller/endpoints';
import { useMessage } from '~/shared/messages/use-message';
import { useNavigateToAddMealAndAddRecipe } from '~/shared/search-stack/use-navigate-to-add-meal-and-add-recipe';
import '~/translations/en/shell';
import { t } from '~/translations/i18n';

import { useLatestAction } from './use-latest-action';

/**
 * Returns a function that loads a recipe and adds it to the meal. Does nothing if the member has chosen
 * another one or left the screen meanwhile.
 */
export function useAddFoundRecipe(onAdd?: () => void) {
  const [getRecipe] = useLazyGetByRecipeIdQuery();
  const addRecipe = useNavigateToAddMealAndAddRecipe();
  const beginAction = useLatestAction();
  const { showToast } = useMessage();

  return useCallback(
    async (id: string) => {
      const isStillWanted = beginAction();
      const { data: recipe } = await getRecipe({ id }, true);
      if (!isStillWanted()) return;
      if (!recipe) return showToast(t('load-failure.title'));
      onAdd?.();
      addRecipe({ recipe, source: 'meal_logging', isNewRecipe: false });
    },
    [getRecipe, addRecipe, onAdd, beginAction, showToast],
  );
}
