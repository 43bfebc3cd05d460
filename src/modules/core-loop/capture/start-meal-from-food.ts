import { getDefaultMealType } from '~/domain/meal/default-meal-type';
import type { CatalogueFood } from '~/services/food-catalogue/endpoints';
import { resetConfirmMealTrackingState } from '~/store/slices/confirm-meal-tracking';
import { setImageSource } from '~/store/slices/core-loop';
import { createMealFromBarcodeResponse } from '~/store/slices/core-loop-meal-logging';
import type { AppThunk } from '~/store/store';

/** Starts a new meal with the scanned food as its only ingredient. */
export const startMealFromFood =
  (food: CatalogueFood): AppThunk =>
  (dispatch) => {
    dispatch(resetConfirmMealTrackingState());
    dispatch(createMealFromBarcodeResponse({ food, mealType: getDefaultMealType() }));
    dispatch(setImageSource('barcode'));
  };
