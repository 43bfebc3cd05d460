import { useMemo } from 'react';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { useMealInConfirmation } from '~/shared/in-edit/in-edit';
import { usePushConfirmScreen } from '~/shared/scores/use-push-confirm-screen';
import { selectImageSource } from '~/store/slices/core-loop';
import {
  EditableAction,
  EditableType,
  removeServing,
  removeUnmatchedServing,
  startDishModify,
  startServingSwap,
  startUnmatchedServingSwap,
} from '~/store/slices/core-loop-meal-logging';
import { resetFoodInEditState, setFoodInEdit, type Ingredient } from '~/store/slices/food-in-edit-quantity';
import { useAppSelector } from '~/store/store';
import { useAppNavigation } from '~/utils/navigation';

import { createIngredientTappedEvent } from '../../analytics/confirm-events';

/**
 * Returns the actions for the meal's ingredients. The object is memoised, so that the rows don't re-render
 * needlessly.
 */
export function useIngredientActions(isInModal: boolean) {
  const { dispatch } = useMealInConfirmation();
  const navigation = useAppNavigation();
  const pushConfirmScreen = usePushConfirmScreen(isInModal);
  const imageSource = useAppSelector(selectImageSource);

  return useMemo(
    () => ({
      /** Puts the ingredient in edit. The confirm screen then opens the quantity sheet for it. */
      editQuantity(ingredient: Ingredient) {
        pushConfirmScreen();
        dispatch(resetFoodInEditState());
        dispatch(setFoodInEdit(ingredient));
        freemiumAnalyticsService.track(createIngredientTappedEvent('tap', imageSource));
      },
      swap({ id, servingId, name, customDisplayText, isUnmatched }: Ingredient) {
        pushConfirmScreen();
        dispatch(
          isUnmatched
            ? startUnmatchedServingSwap({ servingId })
            : startServingSwap({ servingId, foodId: id }),
        );
        navigation.navigate('Search', {
          flow: 'swap',
          foodNameToSwap: name,
          searchTerm: customDisplayText ?? name,
        });
      },
      remove({ servingId, isUnmatched }: Ingredient) {
        dispatch(isUnmatched ? removeUnmatchedServing({ servingId }) : removeServing({ servingId }));
      },
      add() {
        dispatch(startDishModify({ type: EditableType.Serving, action: EditableAction.Insert }));
        navigation.navigate('Search', { flow: 'add' });
      },
    }),
    [dispatch, navigation, pushConfirmScreen, imageSource],
  );
}

export type IngredientActions = ReturnType<typeof useIngredientActions>;
