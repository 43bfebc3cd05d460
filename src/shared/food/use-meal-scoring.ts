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

/** By the id of the food. */
type FoodScores = ReadonlyMap<string, number>;

const noServings: IngredientServing[] = [];
const noScores: FoodScores = new Map();

/** Has a meal and its foods scored after every change, and turns them into the rows that members see. */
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

/** A score has no button to try again: one request that fails mustn't leave the meal without. */
async function askTwice<Answer>(ask: () => Promise<{ data?: Answer; error?: unknown }>) {
  const { data, error } = await ask();
  if (data || isRefused(error)) return data;
  await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
  return (await ask()).data;
}

/** The newest score of the meal. It outlives a failed request, but not the last ingredient. */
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

/** Of the foods in the meal and of those that are offered in their place. */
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

/** The new rows, but those of before where they say the same. */
function keepEqualRows(before: Ingredient[], now: Ingredient[]): Ingredient[] {
  const earlier = new Map(before.map((row) => [row.servingId, row]));
  const rows = now.map((row) => keepUnchanged(earlier.get(row.servingId), row));
  const isUnchanged = rows.length === before.length && rows.every((row, index) => row === before[index]);
  return isUnchanged ? before : rows;
}

/** Only rows that have changed are drawn anew. */
function useSteadyRows(rows: Ingredient[]): Ingredient[] {
  const [drawn, setDrawn] = useState(rows);
  const steady = keepEqualRows(drawn, rows);
  if (steady !== drawn) setDrawn(steady);
  return steady;
}

type Classifications = ReadonlyMap<string, UPFClassification | undefined>;

/** How far each food of a scored meal is processed, by the food's id. */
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
