import type { Photo } from '~/domain/meal/food';
import { prepareMealToSubmit as prepareMeal } from '~/domain/meal/meal-submission';
import type { MealInConfirmation } from '~/store/slices/core-loop-meal-logging';
import { AppException } from '~/utils/app-exception';

/** None at all when not one of them is whole. */
export const filterOutEmptyPhotoObject = (photos: Photo[] = []): Photo[] =>
  photos.some(({ id, url }) => id !== undefined && url !== undefined) ? photos : [];

function refuse(missing: string): never {
  throw new AppException(`Undefined ${missing} found while preparing meal data to submit (create or update)`);
}

/** The body of the request that stores the meal being confirmed. */
export function prepareMealToSubmit(meal: MealInConfirmation) {
  if (!meal.id) refuse('meal id');
  if (!meal.meal_type) refuse('meal type');
  if (!meal.dishes) refuse('dishes');
  if (!meal.start_at || !meal.start_at_tz) refuse('start time');
  const dishes = meal.dishes.map((dish) => ({ ...dish, photos: filterOutEmptyPhotoObject(dish.photos) }));
  return prepareMeal({ ...meal, dishes });
}
