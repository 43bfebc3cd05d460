import { createAsyncThunk } from '@reduxjs/toolkit';

import { listFoodMeasurementOptions } from '~/domain/meal/measurement-options';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import { getFoodDetails } from '~/shared/food/food-thunks';
import type { RootState } from '~/store/root-reducer';
import { FoodsSelectors, removeFood } from '~/store/slices/food';
import type { AppDispatch } from '~/store/store';
import { getUserCountryLocale } from '~/translations/locale';

const NO_OPTIONS = 'Unable to get measurement options for food';

/** The ways in which the quantity sheet can measure a food: one at least. */
export const getFoodMeasurementOptions = createAsyncThunk.withTypes<{
  state: RootState;
  dispatch: AppDispatch;
}>()(
  'mealLoggingCoreLoop/getFoodMeasurementOptions',
  async (foodId: string, { dispatch, getState, rejectWithValue }) => {
    const isCached = FoodsSelectors.selectById(getState(), foodId) !== undefined;
    const food = await dispatch(getFoodDetails(foodId)).unwrap();
    const options = listFoodMeasurementOptions(food, getUserCountryLocale());
    if (options.length > 0) return options;

    // The next attempt fetches the food anew.
    dispatch(removeFood(foodId));
    sentryService.captureException(
      { title: 'Core-Loop Error', message: NO_OPTIONS },
      {
        tags: { module: 'core-loop', feature: 'photo-logging' },
        extra: { foodId, isCached, food: JSON.stringify(food) },
      },
    );
    return rejectWithValue(NO_OPTIONS);
  },
);
