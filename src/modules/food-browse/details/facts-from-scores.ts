import { FactorCategoryToFoodFactType, type FoodFact, type FoodFactItemRank } from '~/domain/meal/food-facts';
import type { FoodResponses } from '~/domain/meal/food-responses';

/**
 * Returns the properties that explain a food's score. If several responses rank the same property, the first
 * rank counts. Returns an empty array if one of the three responses is missing.
 */
export function getFactsFromScores(scores: FoodResponses | undefined): FoodFact[] {
  const { fat_response: fat, glucose_response: glucose, microbiome_response: gut } = scores ?? {};
  if (!fat?.factors || !glucose?.factors || !gut?.factors) return [];
  const told = new Set<string>();
  return [...fat.factors, ...glucose.factors, ...gut.factors].flatMap(({ category, rank }) => {
    const type = FactorCategoryToFoodFactType[category];
    if (told.has(category) || !type) return [];
    told.add(category);
    return [{ type, category, rank: rank as FoodFactItemRank }];
  });
}
