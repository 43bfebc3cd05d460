import { journalApi } from '~/services/journal/endpoints';
import type { ServerMeal } from '~/services/journal/types';
import { resetMealLogging, setViewMeal } from '~/store/slices/meal-logging';
import type { AppThunk } from '~/store/store';

/** Puts a meal of the diary in edit. That it is a saved one needn't be asked, which can take long. */
export const viewSavedMeal =
  (meal: ServerMeal): AppThunk =>
  (dispatch) => {
    dispatch(journalApi.util.upsertQueryEntries([{ endpointName: 'getMeal', arg: meal.id, value: meal }]));
    // A link may have led away from another meal, whose score would show on this one.
    dispatch(resetMealLogging());
    dispatch(setViewMeal(meal));
  };
