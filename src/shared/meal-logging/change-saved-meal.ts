import { Meal, type PlainMeal } from '~/domain/meal/meal';
import { dispatchMutation } from '~/services/base/dispatch-endpoint';
import { isNotFound, newerVersionIn } from '~/services/base/fetch-error';
import { journalApi } from '~/services/journal/endpoints';
import type { ServerMeal } from '~/services/journal/types';
import type { AppThunk } from '~/store/store';

import { mergeMealEdit } from './merge-meal-edit';

const { submitMeal, updateMeal } = journalApi.endpoints;

interface Change {
  /** The meal as the member began to change it. */
  before: PlainMeal & Partial<Pick<ServerMeal, 'updated_at'>>;
  after: PlainMeal;
}

/**
 * Changes a meal of the diary. What another phone has changed in it since stays; where it was deleted there, the member
 * wants it all the same.
 */
export const changeSavedMeal =
  ({ before, after }: Change): AppThunk<Promise<ServerMeal>> =>
  async (dispatch) => {
    const meal = new Meal(after).prepareToSubmit();
    const change = updateMeal.initiate({ ...meal, updated_at: before.updated_at });
    return dispatchMutation(dispatch, change).catch((failure: unknown) => {
      if (isNotFound(failure)) return dispatchMutation(dispatch, submitMeal.initiate(meal));
      const stored = newerVersionIn<ServerMeal>(failure);
      if (!stored) throw failure;
      return dispatch(changeSavedMeal({ before: stored, after: mergeMealEdit({ before, after, stored }) }));
    });
  };
