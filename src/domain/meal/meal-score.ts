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

/** The member's score for a meal, a food or a recipe, as the service sends it. */
export interface MealScore extends FoodResponses {
  score?: number | null;
  total_nutrition?: NutritionRecord | null;
  scored_nutrition?: NutritionRecord | null;
  /** Set for logged meals: the version of the meal that has this score. */
  meal?: { updated_at?: string };
}

/** The predicted score of a day, based on its meals. */
export interface DayPrediction {
  score?: number;
  fat_threshold?: { threshold_exceedances: { meal_id: string }[] };
}
