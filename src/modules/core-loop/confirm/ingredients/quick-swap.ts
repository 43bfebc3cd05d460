import {
  quickSwapServing,
  selectEditableInfo,
  selectMealloggingServingById,
  startDishModify,
  startServingSwap,
  type IngredientServing,
} from '~/store/slices/core-loop-meal-logging';
import { addNewSwap } from '~/store/slices/current-meal-swaps';
import type { Ingredient } from '~/store/slices/food-in-edit-quantity';
import type { AppThunk } from '~/store/store';

/** Milliseconds that the panel takes to close. The ingredient is replaced after that. */
export const PANEL_CLOSING_MS = 500;

/** Swaps that wait for their panel to close. */
const waiting = new Set<() => void>();

/** Applies all waiting swaps immediately. */
export const applyQuickSwaps = () => waiting.forEach((apply) => apply());

/**
 * Replaces an ingredient. Returns false if it is no longer in the meal. Another edit in progress isn't
 * affected.
 */
const replaceIngredient =
  ({ id: foodId, servingId }: Ingredient, quickSwap: IngredientServing): AppThunk<boolean> =>
  (dispatch, getState) => {
    if (!selectMealloggingServingById(getState(), servingId)) return false;
    const otherEdit = selectEditableInfo(getState());
    dispatch(startServingSwap({ servingId, foodId }));
    dispatch(quickSwapServing({ quickSwap }));
    dispatch(addNewSwap({ originalIngredientId: foodId, newIngredientId: quickSwap.food.id }));
    if (otherEdit) dispatch(startDishModify(otherEdit));
    return true;
  };

/**
 * Replaces the ingredient once the panel has closed. Resolves to false if the ingredient was removed before
 * that.
 */
export const quickSwapIngredient =
  (ingredient: Ingredient, quickSwap: IngredientServing): AppThunk<Promise<boolean>> =>
  (dispatch) =>
    new Promise((resolve) => {
      const apply = () => {
        clearTimeout(timer);
        waiting.delete(apply);
        resolve(dispatch(replaceIngredient(ingredient, quickSwap)));
      };
      const timer = setTimeout(apply, PANEL_CLOSING_MS);
      waiting.add(apply);
    });
