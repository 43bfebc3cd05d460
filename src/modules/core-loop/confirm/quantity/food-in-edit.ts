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
 * Prepares the search for another food, which will replace this ingredient of the meal. If this ingredient
 * isn't in the meal yet, the edit in progress continues with the other food.
 */
export const startFoodReplacement =
  ({ id, servingId }: Ingredient, isIngredientInDish: boolean): AppThunk =>
  (dispatch, getState) => {
    const edit = selectEditableInfo(getState()) ?? insertion;
    dispatch(isIngredientInDish ? startServingSwap({ servingId, foodId: id }) : startDishModify(edit));
  };

/** Resets the food in edit and `editToEnd`, unless another food or another edit has replaced them. */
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

/** How `saveFoodInEdit` has changed the meal. */
export type SavedEdit = 'updated' | 'added' | 'replaced' | 'unchanged';

/**
 * Saves the chosen quantity: updates the ingredient, adds the food to the meal, or replaces another
 * ingredient with it. Without a number, an ingredient keeps its quantity, and no food is added.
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
