import type { PlainMeal } from '~/domain/meal/meal';
import { isNotFound } from '~/services/base/fetch-error';
import { journalApi } from '~/services/journal/endpoints';
import type { ServerMeal } from '~/services/journal/types';
import type { RootState } from '~/store/root-reducer';
import { setViewMeal } from '~/store/slices/meal-logging';
import type { AppThunk } from '~/store/store';

import { mergeMealEdit } from './merge-meal-edit';

const { getMeal } = journalApi.endpoints;

/** The meal as the diary has it. One that was saved is known since it was opened: any other is new. */
export const selectSavedMeal =
  (mealId: string) =>
  (state: RootState): ServerMeal | undefined => {
    const { data, error } = getMeal.select(mealId)(state);
    return isNotFound(error) ? undefined : data;
  };

/** What the member has changed since the meal was sent comes on top of what is stored by now. */
export const goOnFrom =
  (sent: PlainMeal): AppThunk =>
  (dispatch, getState) => {
    const { meal: after } = getState().mealLogging;
    const stored = selectSavedMeal(sent.id)(getState());
    if (after?.id === sent.id && stored) {
      dispatch(setViewMeal(mergeMealEdit({ before: sent, after, stored })));
    }
  };
