import type { Food } from '~/domain/meal/food';
import type { MeasurementOption } from '~/domain/meal/measurement';
import { listFoodMeasurementOptions } from '~/domain/meal/measurement-options';
import type { PlainServing } from '~/domain/meal/serving';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import { FoodsSelectors, removeFood } from '~/store/slices/food';
import type { AppThunk } from '~/store/store';

import { getFoodDetails } from './food-thunks';

const NO_OPTIONS = 'Unable to get measurement options for food';

interface Request {
  foodId: string;
  /** The country whose units are offered. */
  country: string | undefined;
  /** The unit and serving size that are currently used. */
  present?: Pick<PlainServing, 'unit' | 'serving_size'>;
  /** Title and tags of the error report if the food can't be measured. */
  report: { title: string; tags: Record<string, string> };
}

/** Returns a food with the ways to measure it. Rejects if there are none. */
export const getMeasurableFood =
  ({
    foodId,
    country,
    present,
    report,
  }: Request): AppThunk<Promise<{ food: Food; options: MeasurementOption[] }>> =>
  async (dispatch, getState) => {
    const isCached = FoodsSelectors.selectById(getState(), foodId) !== undefined;
    const food = await dispatch(getFoodDetails(foodId));
    const options = listFoodMeasurementOptions(food, country, present);
    if (options.length > 0) return { food, options };

    // Makes the next attempt load the food again.
    dispatch(removeFood(foodId));
    sentryService.captureException({
      ...report,
      message: NO_OPTIONS,
      extra: { foodId, isCached, food: JSON.stringify(food) },
    });
    throw new Error(NO_OPTIONS);
  };
