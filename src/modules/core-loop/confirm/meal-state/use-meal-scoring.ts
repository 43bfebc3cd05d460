import { copyWithStructuralSharing } from '@reduxjs/toolkit/query';
import { useEffect, useMemo, useState } from 'react';

import type { TextServing } from '~/domain/meal/dish';
import { useScoreFoodsMutation, useScoreMealsMutation } from '~/services/scoring/endpoints';
import { transformServingsToAPIType } from '~/services/scoring/transforms';
import type { ScoredMeal } from '~/services/scoring/types';
import type { IngredientServing } from '~/store/slices/core-loop-meal-logging';
import type { Ingredient } from '~/store/slices/food-in-edit-quantity';

import {
  buildServingsUpfClassificationMap,
  toMatchedIngredient,
  toUnmatchedIngredient,
  type FoodScores,
} from './ingredients';

const noServings: IngredientServing[] = [];
const noScores: FoodScores = new Map();

/** The newest score of the meal. It outlives a failed request, and the last ingredient. */
function useMealScore(servings: IngredientServing[]): ScoredMeal | undefined {
  const [mealScore, setMealScore] = useState<ScoredMeal>();
  const [scoreMeals] = useScoreMealsMutation();

  useEffect(() => {
    if (servings.length === 0) return;
    let isOutdated = false;
    const dishes = [{ servings: transformServingsToAPIType(servings) }];
    void scoreMeals({ publicScoreMealRequestBody: { meals: [{ dishes }] } }).then(({ data }) => {
      if (data && !isOutdated) setMealScore(data.meals[0]);
    });
    return () => {
      isOutdated = true;
    };
  }, [servings, scoreMeals]);

  return mealScore;
}

const idsOf = (servings: IngredientServing[]) => [...new Set(servings.map(({ food }) => food.id))];

/** Of the foods in the meal and of those that are offered in their place. */
function useFoodScores(servings: IngredientServing[]): FoodScores {
  const [foodScores, setFoodScores] = useState(noScores);
  const [scoreFoods] = useScoreFoodsMutation();
  const quickSwaps = servings.flatMap((serving) => serving.quickSwaps ?? []);
  const idsText = JSON.stringify([...idsOf(servings), ...idsOf(quickSwaps)]);

  useEffect(() => {
    const foodIds = JSON.parse(idsText) as string[];
    if (foodIds.length === 0) return;
    let isOutdated = false;
    void scoreFoods({ foodIds }).then(({ data }) => {
      if (!data || isOutdated) return;
      setFoodScores(new Map(data.scores.flatMap(({ id, score }) => (score === null ? [] : [[id, score]]))));
    });
    return () => {
      isOutdated = true;
    };
  }, [idsText, scoreFoods]);

  return foodScores;
}

/** The new rows, but those of before where they say the same. */
function keepEqualRows(before: Ingredient[], now: Ingredient[]): Ingredient[] {
  const earlier = new Map(before.map((row) => [row.servingId, row]));
  const rows = now.map((row) => copyWithStructuralSharing(earlier.get(row.servingId), row));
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

/** Has the meal and its foods scored after every change, and turns them into the rows that members see. */
export function useMealScoring(servings = noServings, unmatchedServings?: TextServing[]) {
  const mealScore = useMealScore(servings);
  const foodScores = useFoodScores(servings);

  const unmatchedIngredients = useMemo(
    () => (unmatchedServings ?? []).map(toUnmatchedIngredient),
    [unmatchedServings],
  );
  const rows = useMemo(() => {
    const classifications = buildServingsUpfClassificationMap(mealScore?.meal?.dishes?.[0]?.servings);
    return [...unmatchedIngredients, ...servings.map(toMatchedIngredient(foodScores, classifications))];
  }, [unmatchedIngredients, servings, foodScores, mealScore]);

  return { mealScore, ingredients: useSteadyRows(rows), unmatchedIngredients, foodScores };
}
