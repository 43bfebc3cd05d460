import { z } from 'zod';

import { Unit } from '~/domain/meal/unit';

import { findFood } from '../tables/foods.ts';
import { instant } from '../times.ts';

/** The app holds amounts as texts and as numbers; one that the member left empty counts as none. */
const amount = z
  .union([z.string().max(20), z.number()])
  .nullish()
  .refine((value) => Number(value ?? 0) >= 0 && Number(value ?? 0) <= 100_000, 'Not an amount');

const text = z.string().max(2000).nullish();
const photo = z.object({ id: text, url: text });

const serving = z.object({
  id: text,
  food: z.object({ id: z.string().refine((id) => findFood(id) !== undefined, 'There is no such food') }),
  /** How much the whole dish holds, in portions where there is a `serving_size`, else in `unit`. */
  quantity: amount,
  unit: z.enum(Unit).nullish(),
  serving_size: z
    .object({ id: text, name: text, amount, unit: z.enum(Unit).nullish(), type: text })
    .nullish(),
  /** The part of it that was eaten; set meals are not always finished. */
  eaten: amount,
  food_state: text,
  quantity_method: text,
  custom_display_text: text,
  product: z.object({ id: text, barcode: text }).nullish(),
});

/** A dish whose foods can be scored, be it logged or only thought of. */
export const scorableDish = z.object({
  serves: amount,
  serves_eaten: amount,
  servings: z.array(serving).max(200),
});

/** So many foods nobody eats at once. */
const MOST_FOODS = 300;

/** Dishes that are eaten together. */
export const dishesOf = <Dish extends typeof scorableDish>(dish: Dish) =>
  z
    .array(dish)
    .max(50)
    .refine(
      (dishes) => dishes.reduce((sum, { servings }) => sum + servings.length, 0) <= MOST_FOODS,
      'These are too many foods',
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

/** A meal as it is kept; `keepMeal` adds where it stands in the diary. */
export interface KeptMeal extends z.infer<typeof loggedMeal> {
  username: string;
  /** When the member began to log it; however it is changed later, it counts for the rewards of that day. */
  logged_at: string;
  /** When it first came; without it, at that time. */
  saved_at?: string;
  /** Where the member was then; without it, where they ate it. */
  logged_tz?: string;
  updated_at: string;
  /** See `printOf`. */
  sentAs?: string;
}

/** What diaries are searched by. */
export interface DiaryPlace {
  /** The local day on which it was eaten. */
  day: string;
  /** Its start in milliseconds. */
  time: number;
  /** `meal_type` in small letters. */
  type: string;
}

export type Meal = KeptMeal & DiaryPlace;
