import { MealType } from '~/domain/meal/meal-type';
import { lowercasePlanCategory, planCategories, type PlanCategory } from '~/services/planning/types';

export const planCategoryToMealType: Record<PlanCategory, MealType> = {
  BREAKFAST: MealType.BREAKFAST,
  LUNCH: MealType.LUNCH,
  DINNER: MealType.DINNER,
  SNACKS: MealType.SNACK,
};

export const mealTypeToPlanCategory: Record<MealType, PlanCategory> = {
  Breakfast: 'BREAKFAST',
  Lunch: 'LUNCH',
  Dinner: 'DINNER',
  Snack: 'SNACKS',
};

/** Returns the first category that a recipe is tagged with, or dinner if there is none. */
export const categoryOfTags = (tags: readonly string[]): PlanCategory =>
  planCategories.find((category) => tags.includes(lowercasePlanCategory(category))) ?? 'DINNER';
