import type { PlainServing } from '~/domain/meal/serving';
import type { Plan, PlannedRecipe } from '~/services/planning/types';
import { customRecipeDisplayName } from '~/shared/favourites/custom-recipe-display-name';
import { getQuantityAndUnitText } from '~/shared/food/quantity-text';
import { readNumber } from '~/utils/quantities';

/** A food to buy, in one unit. */
export interface ShoppingListIngredient {
  /** Begins with the plan, so that a new plan has nothing ticked off. */
  key: string;
  foodName: string;
  quantity: number;
  unit?: PlainServing['unit'];
  servingSizeName?: string;
  photoUrl?: string;
}

/** Lines that match no food are bought, too: "250 g egg-free noodles", as many times as the recipe is cooked. */
const unmatchedIn = (recipe: PlannedRecipe) =>
  (recipe.text_servings ?? []).map(({ id, food_name, original_text = '' }) => ({
    food: { id, name: food_name || original_text, photos: undefined },
    quantity: 1,
    unit: undefined,
    serving_size: { name: customRecipeDisplayName(recipe) },
  }));

/** What some recipes of a plan need together. */
export function groupIngredients(
  planId: string,
  recipes: readonly PlannedRecipe[],
): ShoppingListIngredient[] {
  const rows = new Map<string, ShoppingListIngredient>();
  for (const recipe of recipes) {
    const { isLoading, servings = [], quantity_planned = 1, original_number_of_servings } = recipe;
    if (isLoading) continue;
    const share = quantity_planned / (original_number_of_servings || 1);
    for (const { food, unit, serving_size, quantity } of [...servings, ...unmatchedIn(recipe)]) {
      const servingSizeName = serving_size?.name || undefined;
      const unitKey = servingSizeName ?? unit;
      if (!unitKey) continue;
      const key = `${planId}-${food.id}-${unitKey}`;
      const row = rows.get(key) ?? {
        key,
        foodName: food.name,
        quantity: 0,
        unit,
        servingSizeName,
        photoUrl: food.photos?.[0]?.url,
      };
      rows.set(key, { ...row, quantity: row.quantity + readNumber(quantity) * share });
    }
  }
  return [...rows.values()].sort((one, other) => one.foodName.localeCompare(other.foodName));
}

export const getAmount = ({ quantity, unit, servingSizeName }: ShoppingListIngredient) =>
  getQuantityAndUnitText({
    quantity,
    unit,
    servingSize: servingSizeName ? { name: servingSizeName } : undefined,
  });

/** For analytics. */
export const countItems = (plan: Plan | undefined, ingredients: readonly ShoppingListIngredient[]) => ({
  number_of_items: plan?.planned_recipes.flatMap(({ servings = [] }) => servings).length ?? 0,
  number_of_items_grouped: ingredients.length,
  number_of_recipes: plan?.planned_recipes.length ?? 0,
});
