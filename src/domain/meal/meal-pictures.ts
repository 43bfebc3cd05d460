import type { DishData } from './dish';
import type { MealData } from './meal';
import { findPlentaInMeal } from './plenta';

/** A meal, a dish, a food or a recipe. */
interface Pictured {
  photo?: { url?: string | null } | null;
  photos?: readonly { url?: string | null }[] | null;
  scraped_photo_url?: string | null;
}

/**
 * Returns the URL of an item's picture. Photos of `fallback` come after `item.photo`, but before
 * `item.photos`.
 */
export function photoUrls(item: Pictured, fallback?: Pictured): string | undefined {
  return (
    item.photo?.url ||
    fallback?.photos?.find(({ url }) => url)?.url ||
    (item.photos?.length ? item.photos[0]?.url : item.scraped_photo_url) ||
    undefined
  );
}

const isPictured = ({ photos, scraped_photo_url }: DishData) => !!photos?.length || !!scraped_photo_url;

const hasPicturedFood = ({ servings }: DishData) => servings.some(({ food }) => food.photos?.length);

/** Returns the URL of the meal's own picture, or else that of a dish, or else that of a food. */
export function getMealImageUrl(meal: MealData): string | undefined {
  const { dishes = [] } = meal;
  const pictured = dishes.find(isPictured);
  const food = dishes.find(hasPicturedFood)?.servings[0]?.food;
  return (
    photoUrls(meal) ||
    (pictured && photoUrls(pictured, findPlentaInMeal(meal))) ||
    (food && photoUrls(food)) ||
    undefined
  );
}
