import { journalApi } from '~/services/journal/endpoints';
import type { ServerMeal } from '~/services/journal/types';
import { resetMealLogging, setViewMeal } from '~/store/slices/meal-logging';
import type { AppThunk } from '~/store/store';

/**
 * Opens a meal from the diary for editing. Caches it, so that `selectSavedMeal` knows without a request that
 * it is saved.
 */
export const viewSavedMeal =
  (meal: ServerMeal): AppThunk =>
  (dispatch) => {
    dispatch(journalApi.util.upsertQueryEntries([{ endpointName: 'getMeal', arg: meal.id, value: meal }]));
    // Without this, the score of another meal in edit would stay when a link opens this one.
    dispatch(resetMealLogging());
    dispatch(setViewMeal(meal));
  };
