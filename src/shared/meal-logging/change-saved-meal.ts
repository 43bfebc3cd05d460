import { Meal, type PlainMeal } from '~/domain/meal/meal';
import { dispatchMutation } from '~/services/base/dispatch-endpoint';
import { isNotFound, newerVersionIn } from '~/services/base/fetch-error';
import { journalApi } from '~/services/journal/endpoints';
import type { ServerMeal } from '~/services/journal/types';
import type { AppThunk } from '~/store/store';

import { mergeMealEdit } from './merge-meal-edit';

const { submitMeal, updateMeal } = journalApi.endpoints;

interface Change {
  /** The meal when the member began to edit it. */
  before: PlainMeal & Partial<Pick<ServerMeal, 'updated_at'>>;
  after: PlainMeal;
}

/**
 * Saves changes to a meal in the diary, and keeps changes that another phone has made since. If the meal was
 * deleted there, saves it as a new one.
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
