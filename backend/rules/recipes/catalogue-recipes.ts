import { servingSizeOf, slugOf } from '../../tables/foods.ts';
import { bowlsAndWraps } from '../../tables/recipes/bowls-and-wraps.ts';
import { breakfastBowls } from '../../tables/recipes/breakfast-bowls.ts';
import { cookedBreakfasts } from '../../tables/recipes/cooked-breakfasts.ts';
import { desserts } from '../../tables/recipes/desserts.ts';
import { fishDinners } from '../../tables/recipes/fish-dinners.ts';
import { meatDinners } from '../../tables/recipes/meat-dinners.ts';
import { pulseDinners } from '../../tables/recipes/pulse-dinners.ts';
import { salads } from '../../tables/recipes/salads.ts';
import { sides } from '../../tables/recipes/sides.ts';
import { snacks } from '../../tables/recipes/snacks.ts';
import { soups } from '../../tables/recipes/soups.ts';
import { vegetableDinners } from '../../tables/recipes/vegetable-dinners.ts';
import type { WrittenRecipe } from '../../tables/recipes/written-recipe.ts';
import { readRecipeLine } from '../food-texts/ingredient-texts.ts';
import type { Serving } from '../scores/meal.ts';

/** A recipe of the catalogue, which all members share. */
export interface CatalogueRecipe extends Omit<WrittenRecipe, 'ingredients' | 'steps'> {
  id: string;
  /** A file in assets/images. */
  picture: string;
  ingredients: Serving[];
  steps: string[];
}

const linesOf = (text: string) =>
  text
    .split('\n')
    .map((line) => line.trim())
    .filter(Boolean);

/**
 * Reads an ingredient line. Without a unit, `quantity` counts portions of the food. Returns `undefined` if
 * the line names no known food.
 */
export function readServing(line: string, id: string): Serving | undefined {
  const { food, quantity = 1, unit, portion } = readRecipeLine(line);
  if (!food) return undefined;
  return {
    id,
    food: { id: food.id },
    quantity: String(quantity),
    unit: unit ?? null,
    serving_size: portion ? servingSizeOf(food, portion) : null,
    eaten: '1',
    custom_display_text: line,
  };
}

export const writtenRecipes: readonly WrittenRecipe[] = [
  ...breakfastBowls,
  ...cookedBreakfasts,
  ...soups,
  ...salads,
  ...bowlsAndWraps,
  ...vegetableDinners,
  ...pulseDinners,
  ...fishDinners,
  ...meatDinners,
  ...snacks,
  ...desserts,
  ...sides,
];

export const recipes: readonly CatalogueRecipe[] = writtenRecipes.map(({ ingredients, steps, ...recipe }) => {
  const id = slugOf(recipe.name);
  return {
    ...recipe,
    id,
    picture: `recipes/${id}.webp`,
    ingredients: linesOf(ingredients).flatMap((line, place) => readServing(line, `${id}-${place + 1}`) ?? []),
    steps: linesOf(steps),
  };
});

const byId = new Map(recipes.map((recipe) => [recipe.id, recipe]));

export const findRecipe = (id: string): CatalogueRecipe | undefined => byId.get(id);
