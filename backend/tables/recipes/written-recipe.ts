import type { Cuisine } from '~/domain/meal/cuisines';

export type MealCategory = 'BREAKFAST' | 'LUNCH' | 'DINNER' | 'SNACKS' | 'SIDES_APPETIZERS' | 'DESSERTS';

/**
 * A recipe as it is written in the tables, with one ingredient or step per line. `readRecipeLine` must
 * understand the ingredients.
 */
export interface WrittenRecipe {
  name: string;
  about: string;
  cook: string;
  cuisine: Cuisine;
  meals: MealCategory[];
  prepMinutes: number;
  cookMinutes: number;
  serves: number;
  ingredients: string;
  steps: string;
  note?: string;
}
