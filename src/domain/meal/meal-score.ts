import type { FoodResponses } from './food-responses';

export interface Nutrition {
  calories?: number;
  carbs?: number;
  fat?: number;
  protein?: number;
  fibre?: number;
  sodium?: number;
  sugar?: number;
}

/** Nutrition as the services send it. */
export type NutritionRecord = { [Name in keyof Omit<Nutrition, 'carbs'>]?: number | null } & {
  carbohydrate?: number | null;
};

/** How a meal, a food or a recipe scores for this member, as the service sends it. */
export interface MealScore extends FoodResponses {
  score?: number | null;
  total_nutrition?: NutritionRecord | null;
  scored_nutrition?: NutritionRecord | null;
  /** Of a logged meal, as it was then. */
  meal?: { updated_at?: string };
}

/** The forecast of a day, made from its meals. */
export interface DayPrediction {
  score?: number;
  fat_threshold?: { threshold_exceedances: { meal_id: string }[] };
}
