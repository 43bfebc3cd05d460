import { createAsyncThunk } from '@reduxjs/toolkit';

import { Meal } from '~/domain/meal/meal';
import { dispatchMutation } from '~/services/base/dispatch-endpoint';
import { acceptNotFound } from '~/services/base/fetch-error';
import { journalApi } from '~/services/journal/endpoints';
import { refreshViewingDayJournalData } from '~/services/journal/journal-thunks';
import type { ServerMeal } from '~/services/journal/types';
import { mealRecognitionEndpoints } from '~/services/meal-recognition/endpoints';
import type { RootState } from '~/store/root-reducer';
import { resetSwaps } from '~/store/slices/current-meal-swaps';
import { AppException } from '~/utils/app-exception';

const { linkMealToSuggestion, addNewSwap } = mealRecognitionEndpoints.endpoints;

/** Once the meal is stored it is logged: what the recognition learns from it may fail. */
const learnLater = (lesson: Promise<unknown>) => void lesson.catch(() => undefined);

const createMealLoggingThunk = createAsyncThunk.withTypes<{ state: RootState }>();

/** Stores the meal in edit, and gives its id. */
export const submitMeal = createMealLoggingThunk(
  'meal-logging/submit',
  async ({ update }: { update: boolean }, { dispatch, getState }) => {
    const { mealLogging, currentMealSwaps } = getState();
    const { meal } = mealLogging;
    if (!meal) throw new AppException('Unable to submit meal, missing meal.');

    const submission = new Meal(meal).prepareToSubmit();
    const endpoint = journalApi.endpoints[update ? 'updateMeal' : 'submitMeal'];
    const { id: mealId } = await dispatchMutation(dispatch, endpoint.initiate(submission));

    for (const { id: dishId, photo_logging_suggestion_id: suggestionId } of meal.dishes) {
      if (!suggestionId) continue;
      learnLater(dispatchMutation(dispatch, linkMealToSuggestion.initiate({ dishId, mealId, suggestionId })));
    }
    const suggestion_id = meal.dishes[0]?.photo_logging_suggestion_id;
    if (suggestion_id) {
      const reports = currentMealSwaps.currentSwaps.map(({ originalIngredientId, newIngredientId }) => ({
        original_ingredient_id: originalIngredientId,
        new_ingredient_id: newIngredientId,
        suggestion_id,
      }));
      learnLater(dispatchMutation(dispatch, addNewSwap.initiate(reports)));
    }
    dispatch(resetSwaps());
    return mealId;
  },
);

export const deleteMeal = createMealLoggingThunk(
  'meal-logging/deleteMeal',
  async ({ id, start_at }: Pick<ServerMeal, 'id' | 'start_at'>, { dispatch }) => {
    const deletion = journalApi.endpoints.deleteMeal.initiate({ id, start_at });
    await dispatchMutation(dispatch, deletion).catch(acceptNotFound);
    void dispatch(refreshViewingDayJournalData());
  },
);
