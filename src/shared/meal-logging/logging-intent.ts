import { useSelector } from 'react-redux';

import type { RootState } from '~/store/root-reducer';
import type { Confirmable } from '~/store/slices/confirmable-quantity-modal';
import type { DishEdit } from '~/store/slices/meal-logging';

/** The possible effects on the meal when the member confirms the chosen food or dish. */
export const MealLoggingIntent = {
  Unknown: 0,
  EditingDish: 1,
  EditingServing: 2,
  /** Adds a whole dish, without asking for a quantity. */
  InsertingDish: 3,
  /** Adds a food to a dish of the meal. */
  InsertingServing: 4,
  InsertingServingAsDish: 5,
  SwapServing: 6,
  SwapUnmatchedServing: 7,
  InsertingRecipeAsDish: 8,
} as const;
export type MealLoggingIntent = (typeof MealLoggingIntent)[keyof typeof MealLoggingIntent];

export function getMealLoggingIntent(confirmable?: Confirmable, edit?: DishEdit): MealLoggingIntent {
  const { dish, serving } = confirmable ?? {};

  if (edit && edit.action !== 'insert') {
    if (edit.type === 'dish') return MealLoggingIntent.EditingDish;
    const isReplacing = confirmable && edit.action === 'replace';
    if (isReplacing && edit.swapServingId) return MealLoggingIntent.SwapServing;
    if (isReplacing && edit.swapUnmatchedServingId) return MealLoggingIntent.SwapUnmatchedServing;
    return edit.type === 'serving' ? MealLoggingIntent.EditingServing : MealLoggingIntent.Unknown;
  }

  if (!dish) return MealLoggingIntent.Unknown;
  if (!serving) {
    return dish.created_from_recipe_id
      ? MealLoggingIntent.InsertingRecipeAsDish
      : MealLoggingIntent.InsertingDish;
  }
  // A dish that is already in the meal can consist only of lines that match no food.
  const isInMeal = dish.servings.length > 0 || edit?.dishId === dish.id;
  return isInMeal ? MealLoggingIntent.InsertingServing : MealLoggingIntent.InsertingServingAsDish;
}

export const selectMealLoggingIntent = ({ confirmableQuantityModal, mealLogging }: RootState) =>
  getMealLoggingIntent(confirmableQuantityModal.confirmable, mealLogging.editableInfo);

export const useMealLoggingIntent = () => useSelector(selectMealLoggingIntent);
