import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useMemo, useRef } from 'react';

import { analyticsService } from '~/analytics/classic/analytics-service';
import type { TextServing } from '~/domain/meal/dish';
import type { PlainServing } from '~/domain/meal/serving';
import { useRecipeInEdit } from '~/shared/in-edit/in-edit';
import { onConfirmableDismissed, onConfirmableSelected } from '~/store/slices/confirmable-quantity-modal';
import {
  dismissRecipeTextServing,
  insertServingToRecipe,
  removeServingFromRecipe,
  updateServingInRecipe,
} from '~/store/slices/recipe-edit';
import { useSearchNavigation } from '~/utils/navigation';

import { getMissingFoodScoresForRecipe } from './score-recipe';

type Source = 'swipe_actions' | 'quantity_modal';

/** What the member can do with the ingredients of the recipe in edit. It stays the same, or each row would be drawn anew. */
export function useIngredientActions() {
  const { dispatch, getState } = useRecipeInEdit();
  const navigation = useSearchNavigation();
  /** In whose place the food comes that is being looked for. */
  const swapTarget = useRef<string>(undefined);

  // Whoever comes back from the search without a food has given up the swap.
  useFocusEffect(
    useCallback(() => {
      if (!getState().confirmableQuantityModal.confirmable) swapTarget.current = undefined;
    }, [getState]),
  );

  return useMemo(() => {
    const reset = () => {
      swapTarget.current = undefined;
      dispatch(onConfirmableDismissed());
    };
    const search = (textServingToReplace?: TextServing) => {
      // A search of its own, so that the one below the editor keeps what it was opened for.
      navigation.push('SearchStack', {
        screen: 'RecipeSearchScreen',
        flow: 'recipe-editing',
        textServingToReplace,
      });
    };

    return {
      reset,
      search,
      edit(serving: PlainServing) {
        const { name, servings = [] } = getState().recipeEdit.recipe;
        const dish = { id: '', name, photos: [], servings, start_at_tz: '', saved_at: [] };
        reset();
        dispatch(onConfirmableSelected({ isEditingRecipe: true, dish, serving, source: 'edit' }));
      },
      swap(serving: PlainServing, source: Source = 'swipe_actions') {
        analyticsService.track({ type: 'ingredient_swap_started', source });
        reset();
        swapTarget.current = serving.id;
        search();
      },
      remove(serving: PlainServing, source: Source = 'swipe_actions') {
        const place = getState().recipeEdit.recipe.servings?.findIndex(({ id }) => id === serving.id) ?? -1;
        reset();
        if (place < 0) return;
        analyticsService.track({ type: 'item_removed', itemType: 'food', source });
        dispatch(removeServingFromRecipe(place));
      },
      showDetails(foodId: string) {
        reset();
        navigation.push('FoodDetails', { foodId });
      },
      removeLine: ({ id }: TextServing) => void dispatch(dismissRecipeTextServing({ id })),

      /** Puts the food in where it belongs; true when it took the place of another ingredient. */
      putIn(serving: PlainServing): boolean {
        const { recipeEdit, confirmableQuantityModal } = getState();
        const isEdited = recipeEdit.recipe.servings?.some(({ id }) => id === serving.id);
        const replaced = swapTarget.current;
        const line = confirmableQuantityModal.confirmable?.servingToReplace;
        if (isEdited || replaced) {
          dispatch(updateServingInRecipe({ id: replaced ?? serving.id, serving }));
        } else {
          const from_text_serving_id = line?.id;
          dispatch(
            insertServingToRecipe({
              serving: { ...serving, from_text_serving_id },
              atTop: line !== undefined,
            }),
          );
          if (line) {
            dispatch(dismissRecipeTextServing({ id: line.id }));
            analyticsService.track({ type: 'recipe_ingredient_swapped', is_import_failure: true });
          }
        }
        reset();
        void dispatch(getMissingFoodScoresForRecipe());
        return replaced !== undefined || line !== undefined;
      },
    };
  }, [dispatch, getState, navigation]);
}
