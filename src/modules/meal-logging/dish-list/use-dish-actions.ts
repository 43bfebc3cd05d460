import { analyticsService } from '~/analytics/classic/analytics-service';
import type { PlainDish, TextServing } from '~/domain/meal/dish';
import type { PlainServing } from '~/domain/meal/serving';
import { useMealInEdit } from '~/shared/in-edit/in-edit';
import { useMessage } from '~/shared/messages/use-message';
import { onConfirmableDismissed, onConfirmableSelected } from '~/store/slices/confirmable-quantity-modal';
import {
  onDishRemove,
  onModifyingDishStart,
  onServingRemove,
  onServingSwapStart,
  onUnmatchedServingRemove,
  onUnmatchedServingSwapStart,
} from '~/store/slices/meal-logging';
import '~/translations/en/add-meal';
import '~/translations/en/shared';
import { t } from '~/translations/i18n';
import { useSearchNavigation } from '~/utils/navigation';

import type { OnAddItemIntended } from './ComposableDishList';

const TOAST_MS = 1500;

type Source = 'swipe_actions' | 'quantity_modal';

const trackRemoval = (itemType: 'food' | 'recipe' | 'unmatched_food', source: Source) =>
  analyticsService.track({ type: 'item_removed', itemType, source });

/**
 * Returns functions that swap and remove a food of a dish. They are for its row and for the quantity sheet.
 */
export function useServingActions(source: Source, onAddItemIntended: OnAddItemIntended) {
  const { dispatch } = useMealInEdit();
  return {
    swapServing({ id: dishId }: PlainDish, { id: servingId, food }: PlainServing) {
      analyticsService.track({ type: 'ingredient_swap_started', source });
      dispatch(onServingSwapStart({ dishId, servingId, originalFoodId: food.id }));
      onAddItemIntended(dishId, servingId, undefined, food.id);
    },
    /**
     * Removes the food, or the whole dish if it contains nothing else. Returns whether the dish is still
     * there.
     */
    removeServing({ id: dishId, servings, unmatched_servings }: PlainDish, serving?: PlainServing): boolean {
      const isDishLeft = serving !== undefined && servings.length + (unmatched_servings?.length ?? 0) > 1;
      dispatch(isDishLeft ? onServingRemove({ dishId, servingId: serving.id }) : onDishRemove(dishId));
      trackRemoval(isDishLeft ? 'food' : 'recipe', source);
      return isDishLeft;
    },
  };
}

/** Returns the actions for a dish of the meal and for its ingredients. */
export function useDishActions(dish: PlainDish, onAddItemIntended: OnAddItemIntended) {
  const { dispatch } = useMealInEdit();
  const navigation = useSearchNavigation();
  const { showToast } = useMessage();
  const { swapServing, removeServing } = useServingActions('swipe_actions', onAddItemIntended);
  const dishId = dish.id;

  return {
    editDish() {
      dispatch(onModifyingDishStart({ action: 'update', type: 'dish', dishId }));
      dispatch(onConfirmableDismissed());
      dispatch(onConfirmableSelected({ dish, source: 'edit' }));
    },
    removeDish: () => void dispatch(onDishRemove(dishId)),

    editServing(serving: PlainServing) {
      dispatch(onModifyingDishStart({ action: 'update', type: 'serving', dishId }));
      dispatch(onConfirmableDismissed());
      dispatch(onConfirmableSelected({ dish, serving, source: 'edit' }));
    },
    swapServing: (serving: PlainServing) => swapServing(dish, serving),
    removeServing(serving: PlainServing) {
      if (!removeServing(dish, serving)) return;
      showToast(t('add-meal-screen.remove-ingredient-from-recipe'), {
        actions: [{ label: t('toast.close') }],
        dismissAfter: TOAST_MS,
      });
    },
    showDetails(foodId: string) {
      navigation.push('FoodDetails', { foodId });
    },

    swapLine({ id: servingId }: TextServing) {
      analyticsService.track({ type: 'unmatched_ingredient_swap_started' });
      dispatch(onUnmatchedServingSwapStart({ dishId, servingId }));
      onAddItemIntended(dishId, undefined, servingId);
    },
    removeLine({ id: servingId }: TextServing) {
      dispatch(onUnmatchedServingRemove({ dishId, servingId }));
      trackRemoval('unmatched_food', 'swipe_actions');
    },
  };
}
