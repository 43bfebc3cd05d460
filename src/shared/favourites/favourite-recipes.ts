import type { MealScore } from '~/domain/meal/meal-score';
import { recipeScoreOf } from '~/domain/meal/recipe-score';
import type { CustomRecipe } from '~/services/recipe-controller/types';

/** What can become a favourite: a recipe of any kind, or one made of a meal. */
export type FavouritableRecipe = Omit<Partial<CustomRecipe>, 'score'> & {
  score?: number | Pick<MealScore, 'score'> | null;
};

export const isFavouriteRecipe = ({ is_favourite }: CustomRecipe) => is_favourite !== false;

/** A copy that the member has changed no longer stands for what it was saved from. */
export const isCopyOf =
  (id: string) =>
  (recipe: CustomRecipe): boolean =>
    recipe.id === id ||
    (!recipe.is_edited &&
      (recipe.cloned_from_reference_recipe_id === id || recipe.cloned_from_meal_id === id));

/** Whether the recipe is why that one has a heart. */
export const isFavouriteCopyOf = (id: string) => (recipe: CustomRecipe) =>
  recipe.is_favourite === true && isCopyOf(id)(recipe);

/** For analytics. */
export const scoreNumberOf = (recipe: FavouritableRecipe): number | undefined =>
  recipeScoreOf(recipe) ?? undefined;
