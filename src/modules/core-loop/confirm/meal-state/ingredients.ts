import type { TextServing } from '~/domain/meal/dish';
import type { PlainServing } from '~/domain/meal/serving';
import type { UPFClassification } from '~/domain/meal/upf-classification';
import { transformUPFClassification } from '~/services/scoring/transforms';
import {
  getQuantityAndUnitText,
  getQuantityAndUnitTextUnmatchedIngredient,
} from '~/shared/food/quantity-text';
import type { IngredientServing } from '~/store/slices/core-loop-meal-logging';
import type { Ingredient } from '~/store/slices/food-in-edit-quantity';

/** By the id of the food. */
export type FoodScores = ReadonlyMap<string, number>;
type Classifications = ReadonlyMap<string, UPFClassification | undefined>;

/** How far each food of a scored meal is processed, by the food's id. */
export const buildServingsUpfClassificationMap = (
  servings: readonly Pick<PlainServing, 'food'>[] = [],
): Classifications =>
  new Map(servings.map(({ food }) => [food.id, transformUPFClassification(food.upf_classification)]));

const toQuickSwap =
  (scores: FoodScores) =>
  (swap: IngredientServing): IngredientServing => ({
    ...swap,
    food: { ...swap.food, score: scores.get(swap.food.id) },
  });

export const toMatchedIngredient =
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

export const toUnmatchedIngredient = (serving: TextServing): Ingredient => ({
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
