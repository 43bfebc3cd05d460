import { z } from 'zod';

import { collection } from './collection.ts';
import { scorableDish } from './meals.ts';

const text = z.string().max(2000).nullish();
const longText = z.string().max(10_000).nullish();
const photo = z.looseObject({ url: text });
const minutes = z.number().min(0).nullish();
/** Others may open it from a recipe that they were sent. */
const webPage = z
  .url({ protocol: /^https?$/ })
  .max(2000)
  .nullish();

const recipe = z.object({
  id: z.string().min(1).max(100),
  name: text,
  number_of_servings: z.number().positive().max(1000),
  servings: scorableDish.shape.servings,
  text_servings: z
    .array(z.looseObject({ id: z.string().max(100), original_text: text }))
    .max(200)
    .nullish(),
  meal_description: longText,
  chefs_note: longText,
  instructions_steps: z
    .array(z.looseObject({ instruction: longText }))
    .max(200)
    .nullish(),
  recipe_creator: z.looseObject({ name: text, photo: text }).nullish(),
  imported_from_url: webPage,
  instruction_url: webPage,
  prep_time_mins: minutes,
  cook_time_mins: minutes,
  total_time_mins: minutes,
  photo: photo.nullish(),
  photos: z.array(photo).max(20).nullish(),
  scraped_photo_url: text,
  is_favourite: z.boolean().nullish(),
  is_edited: z.boolean().nullish(),
  cloned_from_reference_recipe_id: text,
  cloned_from_meal_id: text,
});

/** A member's own recipe as the editor sends it. What the app keeps there besides comes back unchanged. */
export const sentRecipe = recipe.loose();

export type SentRecipe = z.infer<typeof recipe>;

export interface CustomRecipe extends SentRecipe {
  username: string;
  created_at: string;
  updated_at: string;
}

export const customRecipes = collection<CustomRecipe>('custom_recipe', ['username']);
