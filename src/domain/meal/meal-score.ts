export interface Nutrition {
  calories?: number;
  carbs?: number;
  fat?: number;
  protein?: number;
  fibre?: number;
  sodium?: number;
  sugar?: number;
}

/** How a meal scores for this member, as the service sends it. */
export interface MealScore {
  score?: number;
  total_nutrition?: Nutrition;
  scored_nutrition?: Nutrition;
}

/** The forecast of a day, made from its meals. */
export interface DayPrediction {
  score?: number;
  fat_threshold?: { threshold_exceedances: { meal_id: string }[] };
}
