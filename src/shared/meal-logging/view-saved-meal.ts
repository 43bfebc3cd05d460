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
    // If a link opens the meal while another one is in edit, the other one's score would stay.
    dispatch(resetMealLogging());
    dispatch(setViewMeal(meal));
  };
