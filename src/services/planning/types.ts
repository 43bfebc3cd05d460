import type { Recipe } from '~/domain/meal/recipe';

/** What the recipes of a plan are sorted by. */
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
  /** Missing while the service has not answered. */
  planned_recipe_id?: string;
  recipe_id: string;
  /** In capitals, other than on entries that the app added and the service has not confirmed. */
  category: PlanCategory | Lowercase<PlanCategory>;
  quantity_planned?: number;
  original_number_of_servings?: number;
  score?: number | null;
  /** On entries that the next refresh of the plan replaces. */
  isLoading?: boolean;
}

/** The recipes of one week. */
export interface Plan {
  id: string;
  /** A local date, the Monday. */
  start_date: string;
  planned_recipes: PlannedRecipe[];
}
