import { format, startOfDay } from 'date-fns';

import { readPortions } from '~/domain/meal/portions';

import type { ServerMeal } from './types';

export interface DayPredictionArgument {
  date: Date;
  meals: readonly ServerMeal[];
  alwaysShowFatWarning?: boolean;
}

/** Returns a cache key. It changes whenever a meal of the day is added, changed or deleted. */
export const keyOfDayPrediction = ({ date, meals, alwaysShowFatWarning }: DayPredictionArgument): string =>
  JSON.stringify([
    startOfDay(date),
    alwaysShowFatWarning,
    meals.map(({ id, updated_at }) => [id, updated_at]),
  ]);

/**
 * Corrects a dish of which the member ate more than there was. It counts as one portion that was eaten
 * completely.
 */
function withSoundPortions(dish: ServerMeal['dishes'][number]) {
  const serves = readPortions(dish.serves);
  const serves_eaten = readPortions(dish.serves_eaten);
  return { ...dish, ...(serves_eaten > serves ? { serves: 1, serves_eaten: 1 } : { serves, serves_eaten }) };
}

export const toDayPredictionRequest = ({ date, meals }: DayPredictionArgument) => ({
  id: format(date, 'yyyy-M-d'),
  meals: meals.map((meal) => ({ ...meal, dishes: meal.dishes.map(withSoundPortions) })),
});
