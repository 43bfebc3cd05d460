import type { Plan, PlannedRecipe } from '~/services/planning/types';
import type { CustomRecipe } from '~/services/recipe-controller/types';
import { isCopyOf } from '~/shared/favourites/favourite-recipes';

/** Finds a recipe in a plan. The plan may contain the recipe itself or the member's own copy. */
export function findPlanned(
  plan: Plan | undefined,
  recipeId: string,
  customRecipes: readonly CustomRecipe[] = [],
): PlannedRecipe | undefined {
  const copies = customRecipes.filter(isCopyOf(recipeId)).map(({ id }) => id);
  return plan?.planned_recipes.find(({ recipe_id }) => recipe_id === recipeId || copies.includes(recipe_id));
}
