import { getTimeZone } from '~/utils/time-zone';
import { uuid } from '~/utils/uuid';

import type { Food, Photo } from './food';
import type { Portions } from './portions';
import type { Recipe } from './recipe';
import { Serving, type PlainServing, type ServingData } from './serving';

/** An ingredient that was read from a text or a photo and matches no known food. */
export interface TextServing {
  id: string;
  original_text?: string;
  food_name?: string;
  serving_weight_in_grams?: number | null;
  serving_unit_quantity?: number | null;
  serving_unit?: string | null;
}

/** A dish as plain data. The store, the caches and the screens use this form. */
export interface PlainDish {
  id: string;
  name?: string;
  /** How many portions the servings make together. */
  serves?: Portions;
  /** How many of these portions the member ate. */
  serves_eaten?: Portions;
  servings: PlainServing[];
  photos?: Photo[];
  photo_logging_photo_id?: string;
  photo_logging_suggestion_id?: string;
  tags?: string[];
  start_at?: string;
  start_at_tz?: string;
  saved_at?: string[];
  scraped_photo_url?: string;
  created_from_recipe_id?: string;
  unmatched_servings?: TextServing[];
}

export type DishData = Omit<PlainDish, 'servings'> & { servings: readonly ServingData[] };

const startedNow = () => ({
  start_at: new Date().toISOString(),
  start_at_tz: getTimeZone(),
  saved_at: [],
});

/** Use this class for a single change: create it from plain data, change it, and call `serialize` at once. */
export class Dish {
  id: string;
  name?: string;
  serves?: Portions;
  serves_eaten?: Portions;
  servings: Serving[];
  photos?: Photo[];
  photo_logging_photo_id?: string;
  photo_logging_suggestion_id?: string;
  tags?: string[];
  start_at?: string;
  start_at_tz?: string;
  saved_at?: string[];
  scraped_photo_url?: string;
  created_from_recipe_id?: string;
  unmatched_servings?: TextServing[];

  constructor(data: DishData) {
    this.id = data.id;
    this.name = data.name;
    this.serves = data.serves;
    this.serves_eaten = data.serves_eaten;
    this.servings = data.servings.map((serving) => new Serving(serving));
    this.photos = data.photos;
    this.photo_logging_photo_id = data.photo_logging_photo_id;
    this.photo_logging_suggestion_id = data.photo_logging_suggestion_id;
    this.tags = data.tags;
    this.start_at = data.start_at;
    this.start_at_tz = data.start_at_tz;
    this.saved_at = data.saved_at;
    this.scraped_photo_url = data.scraped_photo_url;
    this.created_from_recipe_id = data.created_from_recipe_id;
    this.unmatched_servings = data.unmatched_servings;
  }

  /** Creates a dish with the name and photos of a food, but without servings. The caller adds those. */
  static initFromFood({ name, photos = [] }: Pick<Food, 'name' | 'photos'>): Dish {
    return new Dish({
      id: uuid(),
      name,
      serves: 1,
      serves_eaten: 1,
      servings: [],
      photos,
      ...startedNow(),
    });
  }

  static initFromServing(serving: ServingData): Dish {
    const dish = Dish.initFromFood(serving.food);
    dish.servings = [new Serving(serving)];
    return dish;
  }

  static initFromRecipe({ photo, number_of_servings, ...recipe }: Recipe): Dish {
    return new Dish({
      ...recipe,
      id: uuid(),
      name: recipe.name ?? '',
      serves: number_of_servings,
      servings: (recipe.servings ?? []).map((serving) => ({ ...serving, id: uuid() })),
      photos: photo ? [photo] : [],
      created_from_recipe_id: recipe.id,
      ...startedNow(),
    });
  }

  static initFromImageRecognition(dish: DishData, photoId: string): Dish {
    return new Dish({ ...dish, photo_logging_photo_id: photoId });
  }

  serialize(): PlainDish {
    return { ...this, servings: this.servings.map((serving) => serving.serialize()) };
  }
}
