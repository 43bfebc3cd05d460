import { useCallback } from 'react';

import { resetConfirmMealTrackingState } from '~/store/slices/confirm-meal-tracking';
import { resetFoodInEditState, setFoodInEdit, type Ingredient } from '~/store/slices/food-in-edit-quantity';
import { useAppDispatch } from '~/store/store';
import { CoreLoopScreens, useAppNavigation } from '~/utils/navigation';

export const ConfirmNavigationType = { New: 'New', Edit: 'Edit' } as const;

type Confirmation =
  | { type: typeof ConfirmNavigationType.New }
  | { type: typeof ConfirmNavigationType.Edit; data: { ingredient: Partial<Ingredient> } };

/**
 * Returns a function that opens the confirm screen, for a new meal or to choose the quantity of an
 * ingredient.
 */
export function useNavigateToConfirm() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  return useCallback(
    (confirmation: Confirmation) => {
      if (confirmation.type === ConfirmNavigationType.New) {
        dispatch(resetConfirmMealTrackingState());
        dispatch(resetFoodInEditState());
      } else {
        dispatch(setFoodInEdit(confirmation.data.ingredient));
      }
      navigation.navigate(CoreLoopScreens.Confirm);
    },
    [dispatch, navigation],
  );
}
