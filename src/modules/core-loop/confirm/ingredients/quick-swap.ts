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

let applying: Promise<unknown> = Promise.resolve();

/** Settles once every swap that was chosen is in the meal. */
export const quickSwapsApplied = () => applying;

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
  (dispatch) => {
    const applied = new Promise<boolean>((resolve) => {
      setTimeout(() => resolve(dispatch(replaceIngredient(ingredient, quickSwap))), PANEL_CLOSING_MS);
    });
    applying = Promise.all([applying, applied]);
    return applied;
  };
