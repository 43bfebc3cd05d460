import type { Recipe } from '~/domain/meal/recipe';
import { uuid } from '~/utils/uuid';

/** A copy with ids of its own, so that importing the same thing twice gives two recipes. */
export const deepCloneRecipe = <Imported extends Recipe>(recipe: Imported): Imported => ({
  ...recipe,
  id: uuid(),
  servings: (recipe.servings ?? []).map((serving) => ({ ...serving, id: uuid() })),
});
