import { eachDayOfInterval } from 'date-fns';

import {
  FactorCategoryToFoodFactType,
  FoodFactItemRank,
  FoodFactType,
  FoodNutritionUnit,
  type FoodFact,
} from '~/domain/meal/food-facts';
import type { FoodResponses } from '~/domain/meal/food-responses';
import { photoUrls } from '~/domain/meal/meal-pictures';
import type { PlainServing } from '~/domain/meal/serving';
import { UPFClassification } from '~/domain/meal/upf-classification';
import type { DayScore } from '~/store/slices/user-profile';
import { getDateFromLocalDate, getLocalDateFromDate } from '~/utils/dates';
import { readNumber } from '~/utils/quantities';

import type {
  FoodInfoAndScore,
  FoodMacrosRecord,
  FoodNutritionMacros,
  FoodWithScoreRecord,
  LoggedMealScoreRecord,
  MealScoreRecord,
  MealsWithInfoRecord,
  NutritionMacros,
  ReadinessMealItem,
  ReadinessRecord,
  ScorableServing,
  ScoredMeal,
} from './types';

export const transformServingsToAPIType = (servings: readonly PlainServing[]): ScorableServing[] =>
  servings.map(({ food, quantity, eaten, unit, serving_size, ...serving }) => ({
    ...serving,
    food: {
      ...food,
      upf_classification:
        food.upf_classification === UPFClassification.NOT_AVAILABLE ? undefined : food.upf_classification,
    },
    quantity: readNumber(quantity),
    eaten: eaten === undefined ? undefined : readNumber(eaten),
    unit: unit ?? undefined,
    serving_size: serving_size ? { ...serving_size, amount: readNumber(serving_size.amount) } : { amount: 0 },
  }));

/**
 * Returns one entry for each day from `startDate` to `endDate`. Days that the service left out have the score
 * `null`.
 */
export function transformSimpleDayScoreResponse(
  entries: readonly DayScore[],
  startDate: string,
  endDate: string,
): DayScore[] {
  const scores = new Map(entries.map(({ date, day_score }) => [date, day_score]));
  const span = { start: getDateFromLocalDate(startDate), end: getDateFromLocalDate(endDate) };
  return eachDayOfInterval(span).map((day) => {
    const date = getLocalDateFromDate(day);
    return { date, day_score: scores.get(date) ?? null };
  });
}

const ranks = Object.values(FoodFactItemRank);

/** Returns the facts about a food, or an empty list if one of the three responses is missing. */
export function getFactsFromScores({
  fat_response,
  glucose_response,
  microbiome_response,
}: FoodResponses): FoodFact[] {
  const lists = [fat_response?.factors, glucose_response?.factors, microbiome_response?.factors];
  if (lists.some((list) => !list)) return [];
  const seen = new Set<string>();
  return lists.flat().flatMap((factor) => {
    if (!factor || seen.has(factor.category)) return [];
    seen.add(factor.category);
    const type = FactorCategoryToFoodFactType[factor.category];
    const rank = ranks.find((known) => known === factor.rank);
    // `FoodFactsList` doesn't show the processing level.
    if (!type || !rank || type === FoodFactType.ProcessingLevel) return [];
    return [{ type, category: factor.category, rank }];
  });
}

const foodNutritionUnits = Object.values(FoodNutritionUnit);

export function getNutritionMacros(
  macros: FoodMacrosRecord | null | undefined,
): FoodNutritionMacros | undefined {
  const unit = foodNutritionUnits.find((known) => known === macros?.unit);
  if (!macros || !unit) return undefined;
  return {
    unit,
    fat: macros.fat ?? undefined,
    fibre: macros.fibre ?? undefined,
    sugar: macros.sugar ?? undefined,
    sodium: macros.sodium ?? undefined,
    protein: macros.protein ?? undefined,
    caffeine: macros.caffeine ?? undefined,
    calories: macros.calories ?? undefined,
    carbs: macros.carbs ?? undefined,
  };
}

export const transformFoodInfoAndScoreResponse = ({
  food_info,
  score_response,
  nutrition_macros,
}: FoodWithScoreRecord): FoodInfoAndScore => ({
  foodName: food_info.name,
  foodId: food_info.id,
  foodPhotoUrl: photoUrls(food_info),
  foodScore: score_response.score ?? undefined,
  foodFacts: getFactsFromScores(score_response),
  nutritionMacros: getNutritionMacros(nutrition_macros),
});

const readMealMacros = ({ total_nutrition: total }: MealScoreRecord): NutritionMacros => ({
  carbs: total?.carbohydrate ?? 0,
  fat: total?.fat ?? 0,
  protein: total?.protein ?? 0,
  fibre: total?.fibre ?? 0,
  calories: total?.calories ?? 0,
  sodium: total?.sodium ?? 0,
  sugar: total?.sugar ?? 0,
});

const readMealItem = (record: LoggedMealScoreRecord): ReadinessMealItem => ({
  nutritionMacros: readMealMacros(record),
  score: record.score ?? undefined,
  meal: record.meal,
  id: record.id ?? undefined,
});

const classesOfService: readonly UPFClassification[] = [
  UPFClassification.UNPROCESSED,
  UPFClassification.NO_RISK,
  UPFClassification.LOW_RISK,
  UPFClassification.MODERATE_RISK,
  UPFClassification.HIGH_RISK,
];

/** Returns `NOT_AVAILABLE` if the class should be shown, but is `null`. */
export function transformUPFClassification(
  value: string | null | undefined,
  isShown = false,
): UPFClassification | undefined {
  if (value === null) return isShown ? UPFClassification.NOT_AVAILABLE : undefined;
  return classesOfService.find((known) => known === value);
}

export const transformPublicScoreMealResponse = ({
  meals,
}: {
  meals: MealScoreRecord[];
}): { meals: ScoredMeal[] } => ({
  meals: meals.map((record) => ({
    ...record,
    nutritionMacros: readMealMacros(record),
    score: record.score ?? undefined,
    upfClassification: transformUPFClassification(record.upf_classification, record.show_upf_classification),
    showUpfClassification: record.show_upf_classification,
  })),
});

export const transformScoreMealsWithInfoResponse = ({ meals, macros }: MealsWithInfoRecord) => ({
  meals: meals.map(({ score_response, ...meal }) => ({
    ...meal,
    score_response: score_response ? readMealItem(score_response) : undefined,
  })),
  macros: macros ?? undefined,
});

export const transformReadinessScoreResponse = (record: ReadinessRecord) => ({
  ...record,
  meals: record.meals.map(readMealItem),
});

export const transformScoreDietFromFfqResponse = ({ diet_score }: { diet_score?: number | null }) => ({
  score: diet_score ?? undefined,
});
