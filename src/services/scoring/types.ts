import type { DishData } from '~/domain/meal/dish';
import type { Food, ServingSize } from '~/domain/meal/food';
import type { FoodFact, FoodNutritionUnit } from '~/domain/meal/food-facts';
import type { FoodResponses } from '~/domain/meal/food-responses';
import type { MealData } from '~/domain/meal/meal';
import type { Nutrition, NutritionRecord } from '~/domain/meal/meal-score';
import type { PlainServing } from '~/domain/meal/serving';
import type { Unit } from '~/domain/meal/unit';
import type { UPFClassification } from '~/domain/meal/upf-classification';
import type { ServerMeal } from '~/services/journal/types';

/** A food in a meal that is to be scored. */
export interface ScorableServing extends Omit<PlainServing, 'quantity' | 'eaten' | 'unit' | 'serving_size'> {
  quantity: number;
  eaten?: number;
  unit?: Unit;
  /** Only contains the amount 0 if the food isn't measured in portions. */
  serving_size: Partial<Omit<ServingSize, 'amount'>> & { amount: number };
}

export interface ScoreMealsRequest {
  meals: { dishes: { servings: ScorableServing[] }[] }[];
}

export interface FoodScore {
  id: string;
  score: number | null;
}

/** A scored meal as the service sends it. */
export interface MealScoreRecord {
  meal?: { dishes?: readonly Pick<DishData, 'servings'>[] } | null;
  score?: number | null;
  total_nutrition?: NutritionRecord;
  upf_classification?: string | null;
  show_upf_classification?: boolean;
}

export interface LoggedMealScoreRecord extends MealScoreRecord {
  id?: string | null;
  meal: ServerMeal;
}

/** In grams, except for the calories. */
export type NutritionMacros = Required<Nutrition>;

export interface ScoredMeal extends Omit<MealScoreRecord, 'score'> {
  score?: number;
  nutritionMacros: NutritionMacros;
  upfClassification?: UPFClassification;
  showUpfClassification?: boolean;
}

/** A logged meal in a list, with its score. */
export interface ReadinessMealItem {
  id?: string;
  score?: number;
  meal?: MealData;
  nutritionMacros: NutritionMacros;
}

/** The total nutrition of several meals. */
export interface MacroTotals {
  carbs?: number;
  fat?: number;
  protein?: number;
  calories?: number;
}

export interface MealsWithInfoRecord {
  meals: (ServerMeal & { score_response?: LoggedMealScoreRecord | null })[];
  macros?: MacroTotals | null;
}

export interface ReadinessDriver {
  type: 'HIGH_QUALITY_FATS' | 'PLANT_DIVERSITY' | 'FIBRE' | 'PROTEIN_QUALITY';
  /** In grams. For `PLANT_DIVERSITY`, the number of plants. */
  value: number;
  foods: { food_info: { food: Food; score: { score: number | null } }; value: number }[];
}

export interface ReadinessRecord {
  /** `null` if the member logged nothing. */
  score: number | null;
  drivers: ReadinessDriver[];
  macros?: MacroTotals;
  meals: LoggedMealScoreRecord[];
}

type FoodMacroName = 'fat' | 'fibre' | 'sugar' | 'sodium' | 'protein' | 'caffeine' | 'calories' | 'carbs';

export type FoodMacrosRecord = { unit: string } & { [Name in FoodMacroName]?: number | null };

export type FoodNutritionMacros = { unit: FoodNutritionUnit } & { [Name in FoodMacroName]?: number };

export interface FoodWithScoreRecord {
  food_info: Food;
  score_response: FoodResponses & FoodScore;
  nutrition_macros?: FoodMacrosRecord | null;
}

export interface FoodInfoAndScore {
  foodName: string;
  foodId: string;
  foodPhotoUrl?: string;
  foodScore?: number;
  foodFacts: FoodFact[];
  nutritionMacros?: FoodNutritionMacros;
}
