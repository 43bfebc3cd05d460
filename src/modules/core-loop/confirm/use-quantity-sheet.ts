import { useEffect } from 'react';
import { useStore } from 'react-redux';

import { openAppModal } from '~/shared/app-modal/AppModalProvider';
import type { RootState } from '~/store/root-reducer';
import { selectImageSource } from '~/store/slices/core-loop';
import { selectMealloggingServingById } from '~/store/slices/core-loop-meal-logging';
import { selectFoodInEdit, type Ingredient } from '~/store/slices/food-in-edit-quantity';
import { onHideNotification } from '~/store/slices/notifications';
import { useAppSelector } from '~/store/store';

const isWhole = (food: Partial<Ingredient> | undefined): food is Ingredient =>
  food?.id !== undefined && food.servingId !== undefined;

/** Opens the quantity sheet for whatever food is put in edit: a row that was pressed, or one found by the search. */
export function useQuantitySheet() {
  const store = useStore<RootState>();
  const food = useAppSelector(selectFoodInEdit);

  useEffect(() => {
    if (!isWhole(food)) return;
    const state = store.getState();
    // A toast would lie over the sheet.
    store.dispatch(onHideNotification());
    openAppModal({
      type: 'FOOD_IN_EDIT_QUANTITY_MODAL',
      modalContent: {
        food,
        isIngredientInDish: selectMealloggingServingById(state, food.servingId) !== undefined,
        imageSource: selectImageSource(state),
      },
    });
  }, [food, store]);
}
