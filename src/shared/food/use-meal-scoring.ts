import { useMemo, useState } from 'react';

import type { TextServing } from '~/domain/meal/dish';
import type { PlainServing } from '~/domain/meal/serving';
import type { UPFClassification } from '~/domain/meal/upf-classification';
import { isRefused } from '~/services/base/fetch-error';
import { useNewestAnswer } from '~/services/base/use-newest-answer';
import { useScoreFoodsMutation, useScoreMealsMutation } from '~/services/scoring/endpoints';
import { transformServingsToAPIType, transformUPFClassification } from '~/services/scoring/transforms';
import type { IngredientServing } from '~/store/slices/core-loop-meal-logging';
import type { Ingredient } from '~/store/slices/food-in-edit-quantity';
import { keepUnchanged } from '~/utils/keep-unchanged';

import { getQuantityAndUnitText, getQuantityAndUnitTextUnmatchedIngredient } from './quantity-text';

/** Scores by food id. */
type FoodScores = ReadonlyMap<string, number>;

const noServings: IngredientServing[] = [];
const noScores: FoodScores = new Map();

/** Scores a meal and its foods after every change, and returns the rows for its ingredients. */
export function useMealScoring(servings = noServings, unmatchedServings?: TextServing[]) {
  const { mealScore, isMealScoreCurrent, isMealScoring } = useMealScore(servings);
  const foodScores = useFoodScores(servings);

  const unmatchedIngredients = useMemo(
    () => (unmatchedServings ?? []).map(toUnmatchedIngredient),
    [unmatchedServings],
  );
  const rows = useMemo(() => {
    const classifications = classifyFoods(mealScore?.meal?.dishes?.[0]?.servings);
    return [...unmatchedIngredients, ...servings.map(toMatchedIngredient(foodScores, classifications))];
  }, [unmatchedIngredients, servings, foodScores, mealScore]);

  return {
    mealScore,
    isMealScoreCurrent,
    isMealScoring,
    ingredients: useSteadyRows(rows),
    unmatchedIngredients,
    foodScores,
  };
}

const PAUSE_MS = 2000;

/**
 * Repeats a failed request once, after a pause. Members have no button to load a score again. Doesn't repeat
 * requests that were refused.
 */
async function askTwice<Answer>(ask: () => Promise<{ data?: Answer; error?: unknown }>) {
  const { data, error } = await ask();
  if (data || isRefused(error)) return data;
  await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
  return (await ask()).data;
}

/**
 * Returns the latest score of the meal. It stays after a failed request, but disappears with the last
 * ingredient.
 */
function useMealScore(servings: IngredientServing[]) {
  const [scoreMeals] = useScoreMealsMutation();
  const {
    data: mealScore,
    currentData,
    isFetching: isMealScoring,
  } = useNewestAnswer(servings.length > 0 ? servings : undefined, async () => {
    const dishes = [{ servings: transformServingsToAPIType(servings) }];
    const ask = () => scoreMeals({ publicScoreMealRequestBody: { meals: [{ dishes }] } });
    return (await askTwice(ask))?.meals[0];
  });
  return {
    mealScore: servings.length > 0 ? mealScore : undefined,
    isMealScoreCurrent: currentData !== undefined,
    isMealScoring,
  };
}

const idsOf = (servings: IngredientServing[]) => [...new Set(servings.map(({ food }) => food.id))];

/** Returns the scores of the foods in the meal, and of the foods that can replace them. */
function useFoodScores(servings: IngredientServing[]): FoodScores {
  const [scoreFoods] = useScoreFoodsMutation();
  const quickSwaps = servings.flatMap((serving) => serving.quickSwaps ?? []);
  const foodIds = [...idsOf(servings), ...idsOf(quickSwaps)];
  const { data: scores } = useNewestAnswer(foodIds.join() || undefined, async () => {
    const data = await askTwice(() => scoreFoods({ foodIds }));
    return data && new Map(data.scores.flatMap(({ id, score }) => (score === null ? [] : [[id, score]])));
  });
  return scores ?? noScores;
}

/** Returns the new rows, but reuses the old object for each row that hasn't changed. */
function keepEqualRows(before: Ingredient[], now: Ingredient[]): Ingredient[] {
  const earlier = new Map(before.map((row) => [row.servingId, row]));
  const rows = now.map((row) => keepUnchanged(earlier.get(row.servingId), row));
  const isUnchanged = rows.length === before.length && rows.every((row, index) => row === before[index]);
  return isUnchanged ? before : rows;
}

/** Reuses the objects of unchanged rows, so that only changed rows re-render. */
function useSteadyRows(rows: Ingredient[]): Ingredient[] {
  const [drawn, setDrawn] = useState(rows);
  const steady = keepEqualRows(drawn, rows);
  if (steady !== drawn) setDrawn(steady);
  return steady;
}

type Classifications = ReadonlyMap<string, UPFClassification | undefined>;

/** Returns how processed each food of a scored meal is, by food id. */
const classifyFoods = (servings: readonly Pick<PlainServing, 'food'>[] = []): Classifications =>
  new Map(servings.map(({ food }) => [food.id, transformUPFClassification(food.upf_classification)]));

const toQuickSwap =
  (scores: FoodScores) =>
  (swap: IngredientServing): IngredientServing => ({
    ...swap,
    food: { ...swap.food, score: scores.get(swap.food.id) },
  });

const toMatchedIngredient =
  (scores: FoodScores, classifications: Classifications) =>
  ({ id, food, quantity, unit, serving_size, ...serving }: IngredientServing): Ingredient => ({
    id: food.id,
    servingId: id,
    name: food.name,
    portion: getQuantityAndUnitText({ quantity, unit, servingSize: serving_size }),
    score: scores.get(food.id),
    imageUrl: food.photos?.[0]?.url,
    isUnmatched: false,
    customDisplayText: serving.custom_display_text,
    quickSwaps: serving.quickSwaps?.map(toQuickSwap(scores)),
    upfClassification: classifications.get(food.id),
  });

const toUnmatchedIngredient = (serving: TextServing): Ingredient => ({
  id: serving.id,
  servingId: serving.id,
  name: serving.original_text ?? '',
  portion: getQuantityAndUnitTextUnmatchedIngredient(
    serving.serving_weight_in_grams,
    serving.serving_unit_quantity,
    serving.serving_unit,
  ),
  isUnmatched: true,
});
