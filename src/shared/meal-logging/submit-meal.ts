import { createAsyncThunk } from '@reduxjs/toolkit';

import { Meal, type PlainMeal } from '~/domain/meal/meal';
import { dispatchMutation } from '~/services/base/dispatch-endpoint';
import { deleteSurely } from '~/services/base/fetch-error';
import { journalApi } from '~/services/journal/endpoints';
import { refreshViewingDayJournalData } from '~/services/journal/journal-thunks';
import type { ServerMeal } from '~/services/journal/types';
import type { RootState } from '~/store/root-reducer';
import type { IngredientSwap } from '~/store/slices/current-meal-swaps';
import { AppException } from '~/utils/app-exception';

import { changeSavedMeal } from './change-saved-meal';
import { learnFromMeal } from './learn-from-meal';

const { endpoints } = journalApi;

const createMealLoggingThunk = createAsyncThunk.withTypes<{ state: RootState }>();

interface Submission {
  /** The diary's version of the meal when the member began to edit it, or false for a new meal. */
  update: ServerMeal | false;
  /** Default: the meal in edit. Set it if that one may have changed since. */
  meal?: PlainMeal;
  swaps?: readonly IngredientSwap[];
}

/** Saves the meal and returns its id. */
export const submitMeal = createMealLoggingThunk(
  'meal-logging/submit',
  async ({ update, ...sent }: Submission, { dispatch, getState }) => {
    const { meal = getState().mealLogging.meal, swaps = getState().currentMealSwaps.currentSwaps } = sent;
    if (!meal) throw new AppException('Unable to submit meal, missing meal.');

    const { id: mealId } = update
      ? await dispatch(changeSavedMeal({ before: update, after: meal }))
      : await dispatchMutation(dispatch, endpoints.submitMeal.initiate(new Meal(meal).prepareToSubmit()));
    dispatch(learnFromMeal({ mealId, dishes: meal.dishes, swaps }));
    return mealId;
  },
);

export const deleteMeal = createMealLoggingThunk(
  'meal-logging/deleteMeal',
  async ({ id, start_at }: Pick<ServerMeal, 'id' | 'start_at'>, { dispatch }) => {
    const deletion = endpoints.deleteMeal.initiate({ id, start_at });
    await deleteSurely(() => dispatchMutation(dispatch, deletion));
    void dispatch(refreshViewingDayJournalData());
  },
);
