import { readIngredient } from '../rules/ingredient-texts.ts';
import { slugOf } from './foods.ts';
import type { Serving } from './meals.ts';
import { recipeTable, type WrittenRecipe } from './recipe-table.ts';

/** A recipe of the catalogue, which all members share. */
export interface CatalogueRecipe extends Omit<WrittenRecipe, 'ingredients' | 'steps'> {
  id: string;
  ingredients: Serving[];
  steps: string[];
}

const linesOf = (text: string) =>
  text
    .split('\n')
    .map((line) => line.trim())
    .filter(Boolean);

/** A food as a recipe lists it: in the unit that was written, else in the portions that it is counted in. */
export function readServing(line: string, id: string): Serving | undefined {
  const { food, quantity = 1, unit, portion } = readIngredient(line);
  if (!food) return undefined;
  return {
    id,
    food: { id: food.id },
    quantity: String(quantity),
    unit: unit ?? null,
    serving_size: portion ? { ...portion, id: `${food.id}-${slugOf(portion.name)}` } : null,
    eaten: '1',
    custom_display_text: line,
  };
}

export const recipes: readonly CatalogueRecipe[] = recipeTable.map(({ ingredients, steps, ...recipe }) => {
  const id = slugOf(recipe.name);
  return {
    ...recipe,
    id,
    ingredients: linesOf(ingredients).flatMap((line, place) => readServing(line, `${id}-${place + 1}`) ?? []),
    steps: linesOf(steps),
  };
});

const byId = new Map(recipes.map((recipe) => [recipe.id, recipe]));

export const findRecipe = (id: string): CatalogueRecipe | undefined => byId.get(id);
