import { allFoodPreferences } from './food-preferences';

export const mealCategories = [
  'BREAKFAST',
  'LUNCH',
  'DINNER',
  'SNACKS',
  'SIDES_APPETIZERS',
  'DESSERTS',
] as const;

export const nutritionTags = ['HIGH_FIBRE', 'HIGH_PROTEIN'] as const;

const totalRecipeTimeMaximums = [15, 30, 45, 60] as const;

export const totalRecipeTimeMaximumsLabels = totalRecipeTimeMaximums.map(String);

const isIn =
  <Word extends string>(words: readonly Word[]) =>
  (text: string): text is Word =>
    words.includes(text as Word);

export const isMealCategory = isIn(mealCategories);
export const isNutritionTag = isIn(nutritionTags);
export const isFoodPreference = isIn(allFoodPreferences);

/**
 * Returns the minutes in a tag such as "LESS_THAN_30_MINS", or `undefined` if members can't choose this time.
 */
export function totalRecipeTimeMaximum(tag: string): (typeof totalRecipeTimeMaximums)[number] | undefined {
  const minutes = Number(/^LESS_THAN_(\d+)_MINS$/.exec(tag)?.[1]);
  return totalRecipeTimeMaximums.find((one) => one === minutes);
}
