import { useMealInEdit } from '~/shared/in-edit/in-edit';
import { MealLoggingIntent, useMealLoggingIntent } from '~/shared/meal-logging/logging-intent';
import { createMealChange } from '~/shared/meal-logging/meal-change';
import { trackMealLoggingEvent } from './track-meal-logging-event';
import { DishQuantityModal } from '~/shared/quantity-sheet/DishQuantityModal';
import type { OnQuantityConfirmed } from '~/shared/quantity-sheet/use-high-calorie-item-check';
import { onConfirmableDismissed, useConfirmableSelector } from '~/store/slices/confirmable-quantity-modal';
import { addNewSwap } from '~/store/slices/current-meal-swaps';
import { onModifyingDishReset } from '~/store/slices/meal-logging';
import { rawSearchFilter } from '~/store/slices/search';
import { useSearchNavigation } from '~/utils/navigation';

import type { OnAddItemIntended } from './ComposableDishList';
import { useServingActions } from './use-dish-actions';

/** Asks for the quantity of a food or dish that the member has picked for the meal, or pressed in it. */
export function ComposableDishListQuantityModal({
  onAddItemIntended,
}: {
  onAddItemIntended: OnAddItemIntended;
}) {
  const { dispatch, getState } = useMealInEdit();
  const navigation = useSearchNavigation();
  const confirmable = useConfirmableSelector();
  const intent = useMealLoggingIntent();

  const isAsking = Boolean(
    confirmable && !confirmable.isEditingRecipe && intent !== MealLoggingIntent.InsertingDish,
  );

  const close = () => {
    dispatch(onModifyingDishReset());
    dispatch(onConfirmableDismissed());
  };

  const confirm: OnQuantityConfirmed = (measurement, highCalorieCheckStatus, score) => {
    const { mealLogging, search } = getState();
    const swappedFoodId = mealLogging.editableInfo?.swapFoodId;
    dispatch(createMealChange(mealLogging, { confirmable, measurement, score }));
    const food = confirmable?.serving?.food;
    if (intent === MealLoggingIntent.SwapServing && swappedFoodId && food)
      dispatch(addNewSwap({ originalIngredientId: swappedFoodId, newIngredientId: food.id }));

    const isWholeDish =
      intent === MealLoggingIntent.EditingDish || intent === MealLoggingIntent.InsertingRecipeAsDish;
    trackMealLoggingEvent({
      itemType: isWholeDish ? 'recipe' : 'food',
      itemId: isWholeDish ? confirmable?.dish?.id : food?.id,
      source: confirmable?.source,
      recipeOrigin: confirmable?.recipeOrigin,
      highCalorieCheckStatus,
      searchFilter: rawSearchFilter({ search }),
    });
    close();
  };

  const { dish, serving, source } = confirmable ?? {};
  const isInMeal = dish !== undefined && source === 'edit';
  const { swapServing, removeServing } = useServingActions('quantity_modal', onAddItemIntended);
  const swap = () => {
    if (!dish || !serving) return;
    // Closes the sheet until the member has picked another food.
    dispatch(onConfirmableDismissed());
    swapServing(dish, serving);
  };
  const remove = () => {
    if (dish) removeServing(dish, serving);
    close();
  };
  const showDetails = () => {
    close();
    if (serving) navigation.push('FoodDetails', { foodId: serving.food.id });
  };

  return (
    <DishQuantityModal
      isAsking={isAsking}
      onConfirm={confirm}
      onCancel={close}
      onDetails={isInMeal && serving ? showDetails : undefined}
      onSwap={isInMeal && serving ? swap : undefined}
      onDelete={isInMeal ? remove : undefined}
    />
  );
}
