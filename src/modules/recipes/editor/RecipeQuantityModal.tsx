import { useIsFocused } from '@react-navigation/native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { useCreateConfirmableServing } from '~/shared/meal-logging/confirmable-serving';
import { DishQuantityModal } from '~/shared/quantity-sheet/DishQuantityModal';
import type { OnQuantityConfirmed } from '~/shared/quantity-sheet/use-high-calorie-item-check';
import { useConfirmableSelector } from '~/store/slices/confirmable-quantity-modal';
import { ShortedFloatNumber } from '~/utils/quantities';

import type { useIngredientActions } from './use-ingredient-actions';

/** Asks for the quantity of a food that the member adds to the recipe, or of an ingredient that they tap. */
export function RecipeQuantityModal({ actions }: { actions: ReturnType<typeof useIngredientActions> }) {
  const confirmable = useConfirmableSelector();
  const createServing = useCreateConfirmableServing();
  const isFocused = useIsFocused();
  const isAsking = isFocused && Boolean(confirmable?.isEditingRecipe);

  const { serving, source } = confirmable ?? {};
  const confirm: OnQuantityConfirmed = (measurement, highCalorieCheckStatus, score) => {
    const chosen = createServing(measurement, score)?.serialize();
    if (!chosen) return;
    const swapped = actions.putIn({ ...chosen, quantity: String(ShortedFloatNumber(chosen.quantity)) });
    analyticsService.track({
      type: source === 'edit' ? 'item_edited' : 'item_added',
      source,
      parentType: 'recipe',
      itemType: 'food',
      itemId: chosen.food.id,
      highCalorieCheckStatus,
      swapped,
    });
  };
  const isInRecipe = serving !== undefined && source === 'edit';
  return (
    <DishQuantityModal
      isAsking={isAsking}
      onConfirm={confirm}
      onCancel={actions.reset}
      onDetails={isInRecipe ? () => actions.showDetails(serving.food.id) : undefined}
      onSwap={isInRecipe ? () => actions.swap(serving, 'quantity_modal') : undefined}
      onDelete={isInRecipe ? () => actions.remove(serving, 'quantity_modal') : undefined}
    />
  );
}
