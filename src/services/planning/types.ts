import type { Recipe } from '~/domain/meal/recipe';

/** How the recipes of a plan are grouped. */
export const PlanType = { ByMealCategory: 'BY_MEAL_CATEGORY', ByDay: 'BY_DAY' } as const;
export type PlanType = (typeof PlanType)[keyof typeof PlanType];

export const planCategories = ['DINNER', 'LUNCH', 'BREAKFAST', 'SNACKS'] as const;
export type PlanCategory = (typeof planCategories)[number];

export const lowercasePlanCategory = (category: PlanCategory) =>
  category.toLowerCase() as Lowercase<PlanCategory>;

export interface PlannedRecipe extends Pick<
  Recipe,
  'name' | 'servings' | 'text_servings' | 'photo' | 'photos' | 'scraped_photo_url'
> {
  /** Missing until the service has confirmed the recipe. */
  planned_recipe_id?: string;
  recipe_id: string;
  /** In upper case. A recipe that was just added can have lower case until the plan reloads. */
  category: PlanCategory | Lowercase<PlanCategory>;
  quantity_planned?: number;
  original_number_of_servings?: number;
  score?: number | null;
  /** True for a recipe that was just added, until the plan reloads. */
  isLoading?: boolean;
}

/** The recipes of one week. */
export interface Plan {
  id: string;
  /** Local date of the Monday. */
  start_date: string;
  planned_recipes: PlannedRecipe[];
}
