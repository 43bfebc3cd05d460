import type { Context } from 'hono';

import type { ServerMeal } from '~/services/journal/types';

import type { MembersOnly } from '../request.ts';
import type { Meal } from '../rules/scores/meal.ts';
import { ownPictureAddress, photoRecord } from './picture.ts';
import { withFoodRecords } from './scores.ts';

/** Returns a logged meal for its member. Others get `sharedMealRecord`. */
export const mealRecord = (
  c: Context<MembersOnly>,
  {
    username: _,
    day: _day,
    time: _time,
    type: _type,
    logged_tz: _zone,
    saved_at: _saved,
    sentAs: _sent,
    ...meal
  }: Meal,
) =>
  ({
    activity_level: 0,
    photos: [],
    ...meal,
    name: meal.name || undefined,
    photo: (meal.photo && photoRecord(c, meal.photo)[0]) ?? null,
    created_at: meal.logged_at,
    dishes: withFoodRecords(c, meal.dishes).map((dish) => ({
      ...dish,
      photos: dish.photos?.flatMap((photo) => photoRecord(c, photo)),
      scraped_photo_url: ownPictureAddress(c, dish.scraped_photo_url),
      start_at: meal.start_at,
      start_at_tz: meal.start_at_tz,
      saved_at: [],
    })),
  }) satisfies Omit<ServerMeal, 'dishes'> & { dishes: unknown };

/** Returns a meal for somebody who has its link, without the member’s photos. */
export function sharedMealRecord(c: Context<MembersOnly>, meal: Meal): ReturnType<typeof mealRecord> {
  const { dishes, ...record } = mealRecord(c, meal);
  return {
    ...record,
    photo: null,
    dishes: dishes.map((dish) => ({
      ...dish,
      photos: undefined,
      photo_logging_photo_id: undefined,
    })),
  };
}
