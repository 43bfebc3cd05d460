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

/** Milliseconds in which the panel of a row closes, before its new food takes the place. */
export const PANEL_CLOSING_MS = 500;

/** Those that wait for their panel to close. */
const waiting = new Set<() => void>();

/** Puts every swap that was chosen into the meal at once. */
export const applyQuickSwaps = () => waiting.forEach((apply) => apply());

/** Puts a food in an ingredient's place, if that is still in the meal. Any other edit goes on as it was. */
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

/** Swaps once the panel has closed, and tells whether there was still something to swap. */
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
