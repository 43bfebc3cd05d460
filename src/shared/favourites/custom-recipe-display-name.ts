import type { CustomRecipe } from '~/services/recipe-controller/types';

/** Returns the recipe's name. If it has none, returns the names of its foods. */
export function customRecipeDisplayName({ name, servings }: Pick<CustomRecipe, 'name' | 'servings'>) {
  const foods = servings?.map(({ food }) => food.name).filter(Boolean);
  return name ?? foods?.join(', ');
}
