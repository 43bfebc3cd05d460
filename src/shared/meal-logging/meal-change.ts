import { calculateDishQuantity } from '~/domain/meal/measurement';
import { scaleToDish } from '~/domain/meal/portions';
import type { PlainServing } from '~/domain/meal/serving';
import type { Confirmable } from '~/store/slices/confirmable-quantity-modal';
import {
  mealLoggingSlice,
  onDishConfirmed,
  onDishMeasurementUpdate,
  onServingAdded,
  onServingSwap,
  onServingUpdate,
  onUnmatchedServingSwap,
  type MealLoggingState,
} from '~/store/slices/meal-logging';
import { AppException } from '~/utils/app-exception';

import { createConfirmableServing, type ValidMeasurementParams } from './confirmable-serving';
import { getMealLoggingIntent, MealLoggingIntent } from './logging-intent';
import { prepareMealToScore } from './score-meal';

interface Confirmation {
  confirmable: Confirmable | undefined;
  measurement: ValidMeasurementParams;
  score?: number;
}

/** Returns the action that adds or changes the chosen food or dish, in the amount that the member entered. */
export function createMealChange(
  { editableInfo }: MealLoggingState,
  { confirmable, measurement, score }: Confirmation,
) {
  const dish = confirmable?.dish;
  if (!dish) throw new AppException('Confirmable is undefined.');
  const dishId = dish.id;

  const intent = getMealLoggingIntent(confirmable, editableInfo);
  if (intent === MealLoggingIntent.EditingDish) return onDishMeasurementUpdate({ dishId, measurement });
  const portioned = { ...dish, ...calculateDishQuantity(dish, measurement) };
  if (intent === MealLoggingIntent.InsertingRecipeAsDish) return onDishConfirmed(portioned);

  const serving = createConfirmableServing(confirmable.serving, measurement, score)?.serialize();
  if (!serving) throw new AppException('Serving is undefined.');
  // The member enters how much they ate. The dish contains the amount for all its portions.
  const forWholeDish = (eaten: PlainServing) => ({
    ...eaten,
    quantity: String(scaleToDish(Number(eaten.quantity), dish)),
  });
  switch (intent) {
    case MealLoggingIntent.EditingServing:
      return onServingUpdate({ dishId, serving });
    case MealLoggingIntent.SwapServing:
      return onServingSwap({ dishId, serving });
    case MealLoggingIntent.SwapUnmatchedServing:
      return onUnmatchedServingSwap({ dishId, serving: forWholeDish(serving) });
    case MealLoggingIntent.InsertingServing:
      return onServingAdded({ dishId, serving: forWholeDish(serving) });
    case MealLoggingIntent.InsertingServingAsDish:
      return onDishConfirmed({ ...portioned, servings: [serving] });
    default:
      throw new AppException('Unhandled case, this should not be called.');
  }
}

/**
 * Returns all foods of the meal as they would be eaten after the change, or an empty list if the change isn't
 * possible.
 */
export function servingsAfterApplying(state: MealLoggingState, confirmation: Confirmation): PlainServing[] {
  try {
    const { meal } = mealLoggingSlice.reducer(state, createMealChange(state, confirmation));
    return prepareMealToScore(meal?.dishes ?? []);
  } catch {
    return [];
  }
}
