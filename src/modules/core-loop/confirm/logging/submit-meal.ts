import { createAsyncThunk } from '@reduxjs/toolkit';

import type { Photo } from '~/domain/meal/food';
import { prepareMealToSubmit as prepareMeal } from '~/domain/meal/meal-submission';
import { dispatchMutation, dispatchQuery } from '~/services/base/dispatch-endpoint';
import { journalApi } from '~/services/journal/endpoints';
import { mealRecognitionEndpoints } from '~/services/meal-recognition/endpoints';
import { foodSearchApi } from '~/services/monolith/foods';
import type { RootState } from '~/store/root-reducer';
import { selectMealLoggingMeal, type MealInConfirmation } from '~/store/slices/core-loop-meal-logging';
import { resetSwaps, type IngredientSwap } from '~/store/slices/current-meal-swaps';
import type { AppDispatch } from '~/store/store';
import { getUserCountryLocale } from '~/translations/locale';
import { AppException } from '~/utils/app-exception';

const { linkMealToSuggestion, addNewSwap } = mealRecognitionEndpoints.endpoints;

/** Stores the meal being confirmed, and gives its id. The same meal stored again is changed, not doubled. */
export const submitMeal = createAsyncThunk.withTypes<{ state: RootState; dispatch: AppDispatch }>()(
  'mealLoggingCoreLoop/submit',
  async (_: void, { dispatch, getState }) => {
    const meal = selectMealLoggingMeal(getState());
    const { currentSwaps } = getState().currentMealSwaps;
    if (!meal) throw new AppException('Unable to submit meal, missing meal.');
    const submission = prepareMealToSubmit(meal);
    const { id: mealId } = await dispatchMutation(
      dispatch,
      journalApi.endpoints.submitMeal.initiate(submission),
    );

    const dishes = meal.dishes ?? [];
    for (const { id: dishId, photo_logging_suggestion_id: suggestionId } of dishes) {
      if (!suggestionId) continue;
      learnLater(dispatchMutation(dispatch, linkMealToSuggestion.initiate({ dishId, mealId, suggestionId })));
    }
    const suggestionId = dishes[0]?.photo_logging_suggestion_id;
    if (suggestionId) learnLater(reportSwaps(dispatch, suggestionId, currentSwaps));
    if (getState().currentMealSwaps.currentSwaps === currentSwaps) dispatch(resetSwaps());
    return mealId;
  },
);

/** The body of the request. */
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

/** None at all when not one of them is whole. */
const filterOutEmptyPhotoObject = (photos: Photo[] = []): Photo[] =>
  photos.some(({ id, url }) => id !== undefined && url !== undefined) ? photos : [];

/** Once the meal is stored it is logged: what the services learn from it may fail, and is reported where they are called. */
const learnLater = (lesson: Promise<unknown>) => void lesson.catch(() => undefined);

/** Tells the recognition which of its ingredients the member replaced, and that a suggestion was taken as it was. */
async function reportSwaps(dispatch: AppDispatch, suggestion_id: string, swaps: readonly IngredientSwap[]) {
  const food_ids = [
    ...new Set(
      swaps.flatMap(({ originalIngredientId, newIngredientId }) => [originalIngredientId, newIngredientId]),
    ),
  ];
  const batch = foodSearchApi.endpoints.getFoodsBatch.initiate({
    body: { food_ids },
    country: getUserCountryLocale(),
  });
  const foods = await dispatchQuery(dispatch, batch);
  const parentOf = (foodId: string) => foods.find(({ id }) => id === foodId)?.reference_product_parent;
  const reports = swaps.map(({ originalIngredientId, newIngredientId }) => ({
    original_ingredient_id: originalIngredientId,
    new_ingredient_id: newIngredientId,
    suggestion_id,
    original_ingredient_parent_id: parentOf(originalIngredientId)?.id,
    original_ingredient_parent_name: parentOf(originalIngredientId)?.name,
    new_ingredient_parent_id: parentOf(newIngredientId)?.id,
    new_ingredient_parent_name: parentOf(newIngredientId)?.name,
  }));
  await dispatchMutation(dispatch, addNewSwap.initiate(reports));
}
