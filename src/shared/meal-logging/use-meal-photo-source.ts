import type { MealData } from '~/domain/meal/meal';
import { getMealImageUrl } from '~/domain/meal/meal-pictures';
import { usePhotoSource } from '~/shared/photo-sources/use-photo-source';

/** Returns the photo that the member took of the meal, or else another picture of it. */
export const useMealPhotoSource = (meal: MealData = {}) =>
  usePhotoSource({
    photo_logging_photo_id: meal.dishes?.find((dish) => dish.photo_logging_photo_id)?.photo_logging_photo_id,
    scraped_photo_url: getMealImageUrl(meal),
  });
