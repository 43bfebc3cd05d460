import { createAsyncThunk } from '@reduxjs/toolkit';

import type { Photo } from '~/domain/meal/food';
import { prepareMealToSubmit as prepareMeal } from '~/domain/meal/meal-submission';
import { dispatchMutation } from '~/services/base/dispatch-endpoint';
import { journalApi } from '~/services/journal/endpoints';
import { learnFromMeal } from '~/shared/meal-logging/learn-from-meal';
import type { RootState } from '~/store/root-reducer';
import { selectMealLoggingMeal, type MealInConfirmation } from '~/store/slices/core-loop-meal-logging';
import type { IngredientSwap } from '~/store/slices/current-meal-swaps';
import type { AppDispatch } from '~/store/store';
import { AppException } from '~/utils/app-exception';

/** The meal and its swaps at the moment when the member logged them. */
export interface Submission {
  meal?: MealInConfirmation;
  swaps: readonly IngredientSwap[];
}

export const selectSubmission = (state: RootState): Submission => ({
  meal: selectMealLoggingMeal(state),
  swaps: state.currentMealSwaps.currentSwaps,
});

/**
 * Saves a meal, by default the one being confirmed, and returns its id. Saving the same meal again updates
 * it.
 */
export const submitMeal = createAsyncThunk.withTypes<{ state: RootState; dispatch: AppDispatch }>()(
  'mealLoggingCoreLoop/submit',
  async (submission: Submission | void, { dispatch, getState }) => {
    const { meal, swaps } = submission ?? selectSubmission(getState());
    if (!meal) throw new AppException('Unable to submit meal, missing meal.');
    const storing = journalApi.endpoints.submitMeal.initiate(prepareMealToSubmit(meal));
    const { id: mealId } = await dispatchMutation(dispatch, storing);
    dispatch(learnFromMeal({ mealId, dishes: meal.dishes, swaps, withParents: true }));
    return mealId;
  },
);

/** Returns the request body for saving the meal. Throws if the meal is incomplete. */
function prepareMealToSubmit(meal: MealInConfirmation) {
  if (!meal.id) refuse('meal id');
  if (!meal.meal_type) refuse('meal type');
  if (!meal.dishes) refuse('dishes');
  if (!meal.start_at || !meal.start_at_tz) refuse('start time');
  const dishes = meal.dishes.map((dish) => ({ ...dish, photos: filterOutEmptyPhotoObject(dish.photos) }));
  return prepareMeal({ ...meal, dishes });
}

function refuse(missing: string): never {
  throw new AppException(`Undefined ${missing} found while preparing meal data to submit (create or update)`);
}

/** Returns the photos, or an empty list if none of them has both an id and a URL. */
const filterOutEmptyPhotoObject = (photos: Photo[] = []): Photo[] =>
  photos.some(({ id, url }) => id !== undefined && url !== undefined) ? photos : [];
