import type { PlainMeal } from '~/domain/meal/meal';
import { isNotFound, RTKQFetchError } from '~/services/base/fetch-error';
import { journalApi } from '~/services/journal/endpoints';
import type { ServerMeal } from '~/services/journal/types';
import { setViewMeal } from '~/store/slices/meal-logging';
import type { AppThunk } from '~/store/store';
import { within } from '~/utils/within';

import { mergeMealEdit } from './merge-meal-edit';

const { getMeal } = journalApi.endpoints;

/**
 * The meal as it stands in the diary; nothing when it was never saved. Waits for a look-up that is on its way, and asks
 * again after one that failed: a meal that was taken for a new one would be saved twice.
 */
export const findSavedMeal =
  (mealId: string): AppThunk<Promise<ServerMeal | undefined>> =>
  async (dispatch, getState) => {
    if (isNotFound(getMeal.select(mealId)(getState()).error)) return undefined;
    const { data, error } = await dispatch(getMeal.initiate(mealId, { subscribe: false }));
    if (isNotFound(error)) return undefined;
    if (!data) throw new RTKQFetchError(error);
    return data;
  };

/** The member waits meanwhile. */
const LONGEST_LOOK_MS = 2000;

const lookAgain =
  (known: ServerMeal): AppThunk<Promise<ServerMeal | undefined>> =>
  async (dispatch) => {
    const look = dispatch(getMeal.initiate(known.id, { subscribe: false, forceRefetch: true }));
    const answer = await within(LONGEST_LOOK_MS, look);
    if (!answer) look.abort();
    return isNotFound(answer?.error) ? undefined : (answer?.data ?? known);
  };

/**
 * Takes into the edited meal what has changed on another phone since it was opened: a meal is stored whole, which would
 * undo that. Gives it with the saved one as it stands by now, if it does.
 */
export const bringUpToDate =
  (edited: PlainMeal, known: ServerMeal): AppThunk<Promise<{ meal: PlainMeal; saved?: ServerMeal }>> =>
  async (dispatch, getState) => {
    const saved = await dispatch(lookAgain(known));
    if (!saved || saved.updated_at === known.updated_at) return { meal: edited, saved };
    const merge = (after: PlainMeal) => mergeMealEdit({ before: known, after, stored: saved });
    // Another try, or another change, begins with it.
    const { meal: inEdit } = getState().mealLogging;
    if (inEdit?.id === edited.id) dispatch(setViewMeal(merge(inEdit)));
    return { meal: merge(edited), saved };
  };
