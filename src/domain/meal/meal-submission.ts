import { AppException } from '~/utils/app-exception';
import { CapitalizeString } from '~/utils/format-text';
import { FormatQuantityForBackend, readNumber } from '~/utils/quantities';

import type { DishData } from './dish';
import type { MealData, PlainMeal } from './meal';
import { readPortions } from './portions';
import type { ServingData } from './serving';

/** Maximum length of the names of meals and dishes, in characters. */
export const LONGEST_NAME = 128;

const refuse = (fault: string): never => {
  throw new AppException(`${fault} found while prepare meal data to submit (create or update)`);
};

/** Shortens a name. If the limit is in the middle of an emoji, removes the whole emoji. */
const cutName = (name: string): string => name.slice(0, LONGEST_NAME).replace(/[\uD800-\uDBFF]$/, '');

function prepareServing(serving: ServingData) {
  const quantity = readNumber(serving.quantity);
  return {
    id: serving.id,
    food: { id: serving.food.id },
    unit: serving.unit ?? null,
    quantity: Number.isFinite(quantity) ? FormatQuantityForBackend(quantity) : refuse('Invalid quantity'),
    product: serving.product ?? null,
    food_state: serving.food_state ?? null,
    quantity_method: serving.quantity_method ?? null,
    eaten: serving.eaten ?? null,
    serving_size: serving.serving_size ?? null,
    custom_display_text: serving.custom_display_text ?? null,
  };
}

function prepareDish(dish: DishData, { start_at, start_at_tz }: MealData) {
  return {
    name: typeof dish.name === 'string' ? cutName(dish.name) : null,
    id: dish.id,
    serves: readPortions(dish.serves),
    serves_eaten: readPortions(dish.serves_eaten),
    servings: dish.servings.map(prepareServing),
    start_at,
    start_at_tz,
    photos: dish.photos,
    photo_logging_photo_id: dish.photo_logging_photo_id,
    scraped_photo_url: dish.scraped_photo_url,
    created_from_recipe_id: dish.created_from_recipe_id,
    saved_at: [],
  };
}

/** Returns the body of the requests that create or change a meal. */
export function prepareMealToSubmit(meal: MealData) {
  const { id, meal_type, dishes, start_at, start_at_tz } = meal;
  if (!id) return refuse('Undefined meal id');
  if (!meal_type) return refuse('Undefined meal type');
  if (!dishes) return refuse('Undefined dishes');
  if (!start_at || !start_at_tz) return refuse('Undefined start time');
  return {
    id,
    activity_level: 0,
    photos: [],
    meal_type: CapitalizeString(meal_type),
    name: meal.name ?? '',
    dishes: dishes.map((dish) => prepareDish(dish, meal)),
    start_at,
    start_at_tz,
    photo: meal.photo ?? undefined,
  } satisfies Record<keyof PlainMeal, unknown>;
}

export type MealSubmission = ReturnType<typeof prepareMealToSubmit>;

/** When a meal is changed, `updated_at` is the version that the member started with. */
export type SentMeal = MealSubmission & { updated_at?: string };
