import { transformMealRecognitionResponseV3 } from '~/services/meal-recognition/transforms';
import type { StreamedMeal } from '~/services/meal-recognition/types';
import {
  addPhotoLoggingSuggestionId,
  addServings,
  addUnmatchedServings,
} from '~/store/slices/core-loop-meal-logging';
import type { AppThunk } from '~/store/store';

/** Adds the recognised ingredients to the meal that is being confirmed. */
export const addRecognisedIngredients =
  (meal: StreamedMeal): AppThunk =>
  (dispatch) => {
    const { servings, unmatchedServings, photoLoggingSuggestionId } =
      transformMealRecognitionResponseV3(meal);
    dispatch(addServings({ servings }));
    dispatch(addUnmatchedServings({ servings: unmatchedServings }));
    dispatch(addPhotoLoggingSuggestionId(photoLoggingSuggestionId));
  };
