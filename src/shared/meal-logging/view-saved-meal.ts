import { atItsOwnTime } from '~/services/journal/at-its-own-time';
import { journalApi } from '~/services/journal/endpoints';
import type { ServerMeal } from '~/services/journal/types';
import { setViewMeal } from '~/store/slices/meal-logging';
import type { AppThunk } from '~/store/store';

/** Puts a meal of the diary in edit. That it is a saved one needn't be asked, which can take long. */
export const viewSavedMeal =
  (logged: ServerMeal): AppThunk =>
  (dispatch) => {
    const meal = atItsOwnTime(logged);
    dispatch(journalApi.util.upsertQueryEntries([{ endpointName: 'getMeal', arg: meal.id, value: meal }]));
    dispatch(setViewMeal(meal));
  };
