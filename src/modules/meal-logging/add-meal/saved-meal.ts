import { isNotFound, RTKQFetchError } from '~/services/base/fetch-error';
import { journalApi } from '~/services/journal/endpoints';
import type { ServerMeal } from '~/services/journal/types';
import type { AppThunk } from '~/store/store';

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
