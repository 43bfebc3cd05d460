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
  /** Its units are offered. */
  country: string | undefined;
  /** The amount that there is. */
  present?: Pick<PlainServing, 'unit' | 'serving_size'>;
  /** Under which a food that nobody can measure is reported. */
  report: { title: string; tags: Record<string, string> };
}

/** A food with the ways of measuring it: one at least, or it fails. */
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

    // The next attempt fetches the food anew.
    dispatch(removeFood(foodId));
    sentryService.captureException({
      ...report,
      message: NO_OPTIONS,
      extra: { foodId, isCached, food: JSON.stringify(food) },
    });
    throw new Error(NO_OPTIONS);
  };
