import type { Context } from 'hono';

import type { Food as FoodRecord } from '~/domain/meal/food';
import type { MealScore } from '~/domain/meal/meal-score';
import type { FoodScoreRecord } from '~/services/monolith/foods';
import type { FoodWithScoreRecord } from '~/services/scoring/types';

import { found } from '../refusals.ts';
import type { MembersOnly } from '../request.ts';
import type { Body } from '../rules/scores/body.ts';
import { responseTo } from '../rules/scores/body-responses.ts';
import { eatenFoodsOf, totalOf } from '../rules/scores/eaten-foods.ts';
import { noteOf, scoreOf } from '../rules/scores/food-score.ts';
import type { Dish } from '../rules/scores/meal.ts';
import { processingOf, scoreTogether } from '../rules/scores/meal-score.ts';
import { ON_A_PLATE } from '../tables/food-counts.ts';
import { findFood, type Food, type Nutrients } from '../tables/foods.ts';
import { classOfProcessing, foodRecord } from './food.ts';

const nutritionRecord = ({ saturatedFat: _, ...nutrition }: Nutrients) => nutrition;

/** Used if the nutrients of all foods are unknown. */
const UNKNOWN_NUTRITION = {
  calories: null,
  carbohydrate: null,
  sugar: null,
  fibre: null,
  protein: null,
  fat: null,
  sodium: null,
};

/** Returns the score of a food for this member, and the reasons for it. */
export function foodScoreRecord(food: Food, body: Body) {
  const eaten = [{ food, grams: (food.portions[0]?.amount ?? 100) * (ON_A_PLATE[food.id] ?? 1) }];
  return {
    id: food.id,
    score: scoreOf(food, body) ?? null,
    info_tab: noteOf(food) ?? null,
    glucose_response: responseTo(eaten, 'glucose', body),
    fat_response: responseTo(eaten, 'fat', body),
    microbiome_response: responseTo(eaten, 'microbiome', body),
    scored_nutrition: food.nutrients ? nutritionRecord(food.nutrients) : null,
  } satisfies FoodScoreRecord & { id: string };
}

/** Returns only the scores of the foods, without the reasons. */
export const foodScores = (ids: readonly string[], body: Body) =>
  ids.map((id) => ({ id, score: scoreOf(found(findFood(id), 'food'), body) ?? null }));

export function foodWithScoreRecord(c: Context<MembersOnly>, food: Food) {
  const { nutrients, portions } = food;
  return {
    food_info: foodRecord(c, food),
    score_response: foodScoreRecord(food, c.var.body),
    nutrition_macros: nutrients
      ? {
          unit: portions[0]?.unit === 'ml' ? 'PER_100_ML' : 'PER_100_GRAMS',
          calories: nutrients.calories,
          carbs: nutrients.carbohydrate,
          fat: nutrients.fat,
          fibre: nutrients.fibre,
          protein: nutrients.protein,
          sodium: nutrients.sodium,
          sugar: nutrients.sugar,
          caffeine: null,
        }
      : null,
  } satisfies FoodWithScoreRecord;
}

/** Values that the app sent and gets back unchanged. Their names are checked, but not their types. */
type Returned<T> = { [Name in keyof T]-?: never };

/** Replaces the foods in the dishes by their full records. */
export const withFoodRecords = <T extends Dish>(c: Context<MembersOnly>, dishes: readonly T[]) =>
  dishes.map((dish) => ({
    ...dish,
    servings: dish.servings.map(({ food: sent, ...serving }) => {
      const food = findFood(sent.id);
      const record: FoodRecord = food ? foodRecord(c, food) : { ...sent, name: 'Unknown food' };
      // The type requires `from_text_serving_id`, but only the app's editor sets it.
      return { ...(serving as Returned<typeof serving>), food: record, from_text_serving_id: undefined };
    }),
  }));

/** Returns the score of dishes that are eaten together, with their nutrients and the body's responses. */
export function dishScoreRecord(c: Context<MembersOnly>, dishes: readonly Dish[]) {
  const { body } = c.var;
  const eaten = eatenFoodsOf(dishes);
  const total = totalOf(eaten);
  // Rounds the calories of each meal. Otherwise, a day's total could differ from the sum of the meals that
  // the member sees.
  const known = { ...nutritionRecord(total), calories: Math.round(total.calories) };
  const isUnknown = eaten.length > 0 && eaten.every(({ food }) => !food.nutrients);
  const nutrition = isUnknown ? UNKNOWN_NUTRITION : known;
  return {
    score: scoreTogether(eaten, body) ?? null,
    glucose_response: responseTo(eaten, 'glucose', body),
    fat_response: responseTo(eaten, 'fat', body),
    microbiome_response: responseTo(eaten, 'microbiome', body),
    total_nutrition: nutrition,
    scored_nutrition: nutrition,
    upf_classification: classOfProcessing(processingOf(eaten)),
    show_upf_classification: eaten.length > 0,
  } satisfies MealScore & Record<string, unknown>;
}

/** Returns a meal and its score. The meal may not be logged yet. */
export const mealScoreRecord = <D extends Dish, Meal extends { id?: string }>(
  c: Context<MembersOnly>,
  meal: Meal & { dishes: readonly D[] },
) => ({
  id: meal.id,
  meal: { ...meal, dishes: withFoodRecords(c, meal.dishes) },
  ...dishScoreRecord(c, meal.dishes),
});
