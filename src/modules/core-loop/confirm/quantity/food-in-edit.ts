import {
  EditableAction,
  EditableType,
  resetEditableInfo,
  selectEditableInfo,
  startDishModify,
  startServingSwap,
  type EditableInfo,
} from '~/store/slices/core-loop-meal-logging';
import {
  resetFoodInEditState,
  selectFoodInEdit,
  type Ingredient,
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
    dispatch(isIngredientInDish ? startServingSwap({ servingId, foodId: id }) : startDishModify({ ...edit }));
  };

/** Forgets the food that the sheet was opened for, and the edit it was to end, unless others have begun since. */
export const forgetFoodInEdit =
  ({ servingId }: Ingredient, editWhenOpened: EditableInfo | undefined): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    if (selectFoodInEdit(state)?.servingId === servingId) dispatch(resetFoodInEditState());
    if (selectEditableInfo(state) === editWhenOpened) dispatch(resetEditableInfo());
  };
