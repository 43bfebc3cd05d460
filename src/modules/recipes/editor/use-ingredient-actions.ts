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

/**
 * Returns the actions for the ingredients of the recipe in the editor. The result is memoized, because a new
 * object would re-render each row.
 */
export function useIngredientActions() {
  const { dispatch, getState } = useRecipeInEdit();
  const navigation = useSearchNavigation();
  /** Id of the ingredient that the next chosen food will replace. */
  const swapTarget = useRef<string>(undefined);

  // If the member comes back from the search without a food, cancels the swap.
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
      // Opens a separate search stack, so that the one below the editor keeps its parameters.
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

      /**
       * Adds the food to the recipe, or updates the ingredient. Returns true if the food has replaced another
       * ingredient or an unmatched line.
       */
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
