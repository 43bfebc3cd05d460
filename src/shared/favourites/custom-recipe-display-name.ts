import type { CustomRecipe } from '~/services/recipe-controller/types';

/** A recipe without a name is called after its foods. */
export function customRecipeDisplayName({ name, servings }: Pick<CustomRecipe, 'name' | 'servings'>) {
  const foods = servings?.map(({ food }) => food.name).filter(Boolean);
  return name ?? foods?.join(', ');
}
