import {
  clearSelectedSetMealBarcode,
  clearSetMealQuantityEaten,
  clearTaskMeasurementTime,
} from '~/store/slices/task';
import type { AppThunk } from '~/store/store';

/** What was told of one set meal says nothing about the next one. */
export const forgetSetMealAnswers = (): AppThunk => (dispatch) => {
  dispatch(clearSetMealQuantityEaten());
  dispatch(clearSelectedSetMealBarcode());
  dispatch(clearTaskMeasurementTime());
};
