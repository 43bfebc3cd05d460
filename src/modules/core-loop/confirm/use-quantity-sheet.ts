import { useEffect, useEffectEvent } from 'react';

import { openAppModal } from '~/shared/app-modal/AppModalProvider';
import { useMealInConfirmation } from '~/shared/in-edit/in-edit';
import { selectImageSource } from '~/store/slices/core-loop';
import { selectMealloggingServingById } from '~/store/slices/core-loop-meal-logging';
import { selectFoodInEdit, type Ingredient } from '~/store/slices/food-in-edit-quantity';
import { onHideNotification } from '~/store/slices/notifications';
import { useAppSelector } from '~/store/store';

const isWhole = (food: Partial<Ingredient> | undefined): food is Ingredient =>
  food?.id !== undefined && food.servingId !== undefined;

/**
 * Opens the quantity sheet when a food is put in edit: an ingredient that was tapped, or a food from the
 * search.
 */
export function useQuantitySheet() {
  const { dispatch, getState } = useMealInConfirmation();
  const food = useAppSelector(selectFoodInEdit);

  const open = useEffectEvent((inEdit: Ingredient) => {
    const state = getState();
    // A toast would cover the sheet.
    dispatch(onHideNotification());
    openAppModal({
      type: 'FOOD_IN_EDIT_QUANTITY_MODAL',
      modalContent: {
        food: inEdit,
        isIngredientInDish: selectMealloggingServingById(state, inEdit.servingId) !== undefined,
        imageSource: selectImageSource(state),
      },
    });
  });
  useEffect(() => {
    if (isWhole(food)) open(food);
  }, [food]);
}
