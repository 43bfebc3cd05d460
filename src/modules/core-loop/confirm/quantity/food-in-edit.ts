import type { MeasurementParams } from '~/domain/meal/measurement';
import {
  addServing,
  EditableAction,
  selectEditableInfo,
  swapServing,
  swapUnmatchedServing,
  updateServingQuantity,
  type IngredientServing,
  EditableType,
  resetEditableInfo,
  startDishModify,
  startServingSwap,
  type EditableInfo,
} from '~/store/slices/core-loop-meal-logging';
import { addNewSwap } from '~/store/slices/current-meal-swaps';
import {
  selectMeasurementParams,
  type Ingredient,
  resetFoodInEditState,
  selectFoodInEdit,
} from '~/store/slices/food-in-edit-quantity';
import type { AppThunk } from '~/store/store';

const insertion: EditableInfo = { type: EditableType.Serving, action: EditableAction.Insert };

/**
 * Begins to look for another food. It will take the place of an ingredient of the meal; where this one was only on its
 * way there, the next one goes that way instead.
 */
export const lookForAnotherFood =
  ({ id, servingId }: Ingredient, isIngredientInDish: boolean): AppThunk =>
  (dispatch, getState) => {
    const edit = selectEditableInfo(getState()) ?? insertion;
    dispatch(isIngredientInDish ? startServingSwap({ servingId, foodId: id }) : startDishModify(edit));
  };

/** Forgets the food that the sheet was opened for, and the edit that it is to end, unless others have begun since. */
export const forgetFoodInEdit =
  ({ servingId }: Ingredient, editToEnd: EditableInfo | undefined): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    if (selectFoodInEdit(state)?.servingId === servingId) dispatch(resetFoodInEditState());
    if (selectEditableInfo(state) === editToEnd) dispatch(resetEditableInfo());
  };

const toServing = (
  { id, servingId, name, score, imageUrl }: Ingredient,
  { option, quantity }: MeasurementParams,
): IngredientServing => ({
  id: servingId,
  quantity: String(quantity),
  serving_size: option.servingSize,
  unit: option.unit,
  eaten: '1',
  food: { id, name, score, photos: imageUrl ? [{ url: imageUrl }] : [] },
});

/** What became of the meal. */
export type SavedEdit = 'updated' | 'added' | 'replaced' | 'unchanged';

/**
 * Puts the chosen quantity into the meal: on the ingredient that was opened, or on a new one, which may take the place of
 * another. Without a number an ingredient keeps the one it has, and no new one comes in.
 */
export const saveFoodInEdit =
  (food: Ingredient, isIngredientInDish: boolean): AppThunk<SavedEdit> =>
  (dispatch, getState) => {
    const params = selectMeasurementParams(getState());
    const edit = selectEditableInfo(getState());
    const isReplacing = edit?.action === EditableAction.Replace;
    if (!params) return 'unchanged';

    const { quantity, option } = params;
    if (isIngredientInDish && !isReplacing) {
      const { servingSize, unit } = option;
      dispatch(updateServingQuantity({ servingId: food.servingId, quantity, servingSize, unit }));
      return 'updated';
    }
    if (quantity === undefined) return 'unchanged';

    const serving = toServing(food, params);
    if (!isReplacing) {
      dispatch(addServing({ serving }));
      return 'added';
    }
    if (edit.swapUnmatchedServingId) {
      dispatch(swapUnmatchedServing({ serving }));
      return 'replaced';
    }
    dispatch(swapServing({ serving }));
    if (edit.swapFoodId) {
      dispatch(addNewSwap({ originalIngredientId: edit.swapFoodId, newIngredientId: food.id }));
    }
    return 'replaced';
  };
