import { z } from 'zod';

import { Unit } from '~/domain/meal/unit';

import { findFood } from '../../tables/foods.ts';
import { instant } from '../../times.ts';

/** The app sends amounts as texts or as numbers. An empty amount counts as 0. */
const amount = z
  .union([z.string().max(20), z.number()])
  .nullish()
  .refine((value) => Number(value ?? 0) >= 0 && Number(value ?? 0) <= 100_000, 'Not an amount');

const text = z.string().max(2000).nullish();
const photo = z.object({ id: text, url: text });

const serving = z.object({
  id: text,
  food: z.object({ id: z.string().refine((id) => findFood(id) !== undefined, 'Unknown food') }),
  /** Amount in the whole dish. Counts portions if there is a `serving_size`. Otherwise, it is in `unit`. */
  quantity: amount,
  unit: z.enum(Unit).nullish(),
  serving_size: z
    .object({ id: text, name: text, amount, unit: z.enum(Unit).nullish(), type: text })
    .nullish(),
  /** Share of the food that was eaten: 0.5 is half. Default: 1. Members don't always finish test meals. */
  eaten: amount,
  food_state: text,
  quantity_method: text,
  custom_display_text: text,
  product: z.object({ id: text, barcode: text }).nullish(),
});

/** The parts of a dish that its score depends on. The dish may not be logged yet. */
export const scorableDish = z.object({
  serves: amount,
  serves_eaten: amount,
  servings: z.array(serving).max(200),
});

/** In all dishes of a meal together. */
const MOST_FOODS = 300;

/** Returns the schema for the dishes of a meal. */
export const dishesOf = <Dish extends typeof scorableDish>(dish: Dish) =>
  z
    .array(dish)
    .max(50)
    .refine(
      (dishes) => dishes.reduce((sum, { servings }) => sum + servings.length, 0) <= MOST_FOODS,
      'Too many foods',
    );

/** A meal as the app sends it. */
export const loggedMeal = z.object({
  id: z.string().min(1).max(100),
  name: text,
  meal_type: z.string().max(50),
  start_at: instant,
  start_at_tz: z.string().max(100),
  photo: photo.nullish(),
  dishes: dishesOf(
    scorableDish.extend({
      id: z.string().min(1).max(100),
      name: text,
      photos: z.array(photo).max(20).nullish(),
      photo_logging_photo_id: text,
      scraped_photo_url: text,
      created_from_recipe_id: text,
    }),
  ),
});

export type Serving = z.infer<typeof serving>;
export type Dish = z.infer<typeof scorableDish>;

/** A stored meal, without the fields of `DiaryPlace`. */
export interface KeptMeal extends z.infer<typeof loggedMeal> {
  username: string;
  /**
   * When the meal counts as logged. This is when it was first saved, or `start_at` if that was on the day
   * before and less than 24 hours earlier. Later changes don't affect it.
   */
  logged_at: string;
  /** When the backend first saved the meal. If missing, the same as `logged_at`. */
  saved_at?: string;
  /** The member's time zone when they logged the meal. If missing, the same as `start_at_tz`. */
  logged_tz?: string;
  updated_at: string;
  /** Hash of the request that created the meal (see `hashOf`), to recognise a repeated request. */
  sentAs?: string;
}

/** Fields that `keepMeal` adds, to search the diary by them. */
export interface DiaryPlace {
  /** The local day on which the meal was eaten. */
  day: string;
  /** `start_at` in milliseconds. */
  time: number;
  /** `meal_type` in lower case. */
  type: string;
}

export type Meal = KeptMeal & DiaryPlace;
