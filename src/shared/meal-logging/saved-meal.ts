import type { PlainMeal } from '~/domain/meal/meal';
import { isNotFound } from '~/services/base/fetch-error';
import { journalApi } from '~/services/journal/endpoints';
import type { ServerMeal } from '~/services/journal/types';
import type { RootState } from '~/store/root-reducer';
import { setViewMeal } from '~/store/slices/meal-logging';
import type { AppThunk } from '~/store/store';

import { mergeMealEdit } from './merge-meal-edit';

const { getMeal } = journalApi.endpoints;

/**
 * Returns the diary's version of a meal from the cache, or `undefined` for a new meal. Saved meals are cached
 * when they are opened.
 */
export const selectSavedMeal =
  (mealId: string) =>
  (state: RootState): ServerMeal | undefined => {
    const { data, error } = getMeal.select(mealId)(state);
    return isNotFound(error) ? undefined : data;
  };

/** Call this after a meal was sent. Applies the member's later changes to the stored version. */
export const reapplyLaterChanges =
  (sent: PlainMeal): AppThunk =>
  (dispatch, getState) => {
    const { meal: after } = getState().mealLogging;
    const stored = selectSavedMeal(sent.id)(getState());
    if (after?.id === sent.id && stored) {
      dispatch(setViewMeal(mergeMealEdit({ before: sent, after, stored })));
    }
  };
