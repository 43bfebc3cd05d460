import type { Context } from 'hono';

import type { ServerRecipe } from '~/services/recipe-controller/types';

import { countsAsOriginal, type CustomRecipe } from '../kept/custom-recipes.ts';
import type { MembersOnly } from '../request.ts';
import type { CatalogueRecipe } from '../rules/recipes/catalogue-recipes.ts';
import { minutesOf, portionOf, tagsOf } from '../rules/recipes/recipe-search.ts';
import type { Dish } from '../rules/scores/meal.ts';
import { scoreTogether } from '../rules/scores/meal-score.ts';
import { ownPictureAddress, photoRecord, pictureAddress } from './picture.ts';
import { dishScoreRecord, withFoodRecords } from './scores.ts';

/** Returns the score of one portion, with its nutrients and the body's responses. */
const scoreRecord = (c: Context<MembersOnly>, serves: number, servings: Dish['servings']) =>
  dishScoreRecord(c, [{ serves, serves_eaten: 1, servings }]);

/** Returns the short form of a recipe, for lists. */
export const recipeCard = (c: Context<MembersOnly>, recipe: CatalogueRecipe) => ({
  id: recipe.id,
  name: recipe.name,
  score: scoreTogether(portionOf(recipe), c.var.body) ?? null,
  tags: tagsOf(recipe),
  photo: { id: recipe.id, url: pictureAddress(c, recipe.picture) },
  prep_time_mins: recipe.prepMinutes,
  cook_time_mins: recipe.cookMinutes,
  total_time_mins: minutesOf(recipe),
});

const servingsRecord = (c: Context<MembersOnly>, servings: Dish['servings']) =>
  withFoodRecords(c, [{ serves: 1, serves_eaten: 1, servings }])[0]?.servings ?? [];

export const catalogueRecipeRecord = (c: Context<MembersOnly>, recipe: CatalogueRecipe) =>
  ({
    ...recipeCard(c, recipe),
    score: scoreRecord(c, recipe.serves, recipe.ingredients),
    total_time: minutesOf(recipe),
    number_of_servings: recipe.serves,
    servings: servingsRecord(c, recipe.ingredients),
    instructions_steps: recipe.steps.map((instruction) => ({ instruction })),
    meal_description: recipe.about,
    chefs_note: recipe.note ?? null,
    recipe_creator: { name: recipe.cook, photo: null },
  }) satisfies Omit<ServerRecipe, 'servings'> & { servings: unknown };

export const customRecipeRecord = (
  c: Context<MembersOnly>,
  { username: _, sentAs: _sent, ...recipe }: CustomRecipe,
) =>
  ({
    ...recipe,
    is_edited: !countsAsOriginal(c.var.database, recipe),
    // If a recipe has no name, the app sends an empty one. It shows the foods instead if the name is missing.
    name: recipe.name || undefined,
    photo: recipe.photo && (photoRecord(c, recipe.photo)[0] ?? null),
    photos: recipe.photos?.flatMap((photo) => photoRecord(c, photo)),
    scraped_photo_url: ownPictureAddress(c, recipe.scraped_photo_url),
    recipe_creator: recipe.recipe_creator && {
      name: recipe.recipe_creator.name,
      photo: ownPictureAddress(c, recipe.recipe_creator.photo),
    },
    servings: servingsRecord(c, recipe.servings),
    score: scoreRecord(c, recipe.number_of_servings, recipe.servings),
  }) satisfies Pick<ServerRecipe, 'name' | 'score' | 'photo' | 'photos' | 'scraped_photo_url'> & {
    is_edited: boolean;
    servings: unknown;
    recipe_creator: unknown;
  };

/**
 * Returns a recipe for somebody who has its link. Leaves out the member's photos, and the id of the meal that
 * the recipe was made from: with it, anyone could open that meal.
 */
export function sharedRecipeRecord(
  c: Context<MembersOnly>,
  recipe: CustomRecipe,
): ReturnType<typeof customRecipeRecord> {
  const { cloned_from_meal_id: _, ...record } = customRecipeRecord(c, recipe);
  return { ...record, photo: null, photos: [], photo_logging_photo_id: null };
}
