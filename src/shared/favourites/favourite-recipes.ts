import type { MealScore } from '~/domain/meal/meal-score';
import { recipeScoreOf } from '~/domain/meal/recipe-score';
import type { CustomRecipe } from '~/services/recipe-controller/types';

/** A recipe that can become a favourite. It may be made from a meal. */
export type FavouritableRecipe = Omit<Partial<CustomRecipe>, 'score'> & {
  score?: number | Pick<MealScore, 'score'> | null;
};

export const isFavouriteRecipe = ({ is_favourite }: CustomRecipe) => is_favourite !== false;

/**
 * Returns a function that checks a recipe: is it the one with this id, or an unchanged copy of the recipe or
 * meal with this id?
 */
export const isCopyOf =
  (id: string) =>
  (recipe: CustomRecipe): boolean =>
    recipe.id === id ||
    (!recipe.is_edited &&
      (recipe.cloned_from_reference_recipe_id === id || recipe.cloned_from_meal_id === id));

/** Same as `isCopyOf`, but only for favourites. With such a copy, the original shows a filled heart. */
export const isFavouriteCopyOf = (id: string) => (recipe: CustomRecipe) =>
  recipe.is_favourite === true && isCopyOf(id)(recipe);

/** Returns the recipe's score, or `undefined` if it has none. */
export const scoreNumberOf = (recipe: FavouritableRecipe): number | undefined =>
  recipeScoreOf(recipe) ?? undefined;
