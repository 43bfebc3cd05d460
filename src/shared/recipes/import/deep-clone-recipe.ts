import type { Recipe } from '~/domain/meal/recipe';
import { uuid } from '~/utils/uuid';

/** Returns a copy with new ids. Without them, importing the same recipe twice wouldn't give two recipes. */
export const deepCloneRecipe = <Imported extends Recipe>(recipe: Imported): Imported => ({
  ...recipe,
  id: uuid(),
  servings: (recipe.servings ?? []).map((serving) => ({ ...serving, id: uuid() })),
});
