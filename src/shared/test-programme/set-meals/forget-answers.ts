import {
  clearSelectedSetMealBarcode,
  clearSetMealQuantityEaten,
  clearTaskMeasurementTime,
} from '~/store/slices/task';
import type { AppThunk } from '~/store/store';

/** Clears the answers about a set meal, so that they aren't used for the next one. */
export const forgetSetMealAnswers = (): AppThunk => (dispatch) => {
  dispatch(clearSetMealQuantityEaten());
  dispatch(clearSelectedSetMealBarcode());
  dispatch(clearTaskMeasurementTime());
};
