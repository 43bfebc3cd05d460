import { cachePerObject } from '../../cache-per-object.ts';
import type { Food, FoodKind } from '../../tables/foods.ts';
import { foodEffectOn, type Blood, type Body } from './body.ts';
import {
  averageRank,
  lessIsBetter,
  perEnergy,
  poornessOf,
  rankByFibre,
  rankSalt,
  rateForSugar,
} from './food-factors.ts';
import { gutAnswerTo, gutScoreOf } from './gut-answer.ts';

/** Kinds whose foods all have the same score, with the code of the note that explains it. */
const SET_SCORES: Partial<Record<FoodKind, { score: number; note: string }>> = {
  alcohol: { score: 25, note: 'ALCOHOL' },
  'coffee and tea': { score: 75, note: 'COFFEE_AND_TEA' },
  water: { score: 100, note: 'WATER' },
  'diet drink': { score: 35, note: 'DIET_DRINKS' },
  herb: { score: 90, note: 'HERBS_AND_SPICES' },
  sweetener: { score: 20, note: 'SWEETENERS' },
  salt: { score: 20, note: 'SALT' },
  supplement: { score: 50, note: 'SUPPLEMENTS_MEDICAL' },
  powder: { score: 75, note: 'SUPPLEMENTS_NUTRITIONAL' },
};

/** Share of its score that a food keeps, by its `processing` from 0 to 4. */
export const KEPT_WHEN_PROCESSED = [1, 1, 0.95, 0.74, 0.55];

const LOWEST_SCORE = 5;
const HIGHEST_SCORE = 100;

export const noteOf = ({ kind }: Food): string | undefined => SET_SCORES[kind]?.note;

/**
 * Returns the food's score for this body, from 5 to 100, or `undefined` if too little is known about the
 * food.
 */
export function scoreOf(food: Food, body: Body): number | undefined {
  const usual = usualScoreOf(food);
  if (!usual) return undefined;
  const { score, costs, gut } = usual;
  const more = (blood: Blood) => costs[blood] * (foodEffectOn(body, blood) - 1);
  const forGut = gut.weight * ((gutScoreOf(food, body) ?? 0) - gut.score);
  const own = Math.round(score - more('glucose') - more('fat') + forGut);
  return Math.min(Math.max(own, LOWEST_SCORE), HIGHEST_SCORE);
}

interface UsualScore {
  score: number;
  /** Points that the food loses for its effect on blood sugar and on blood fat. */
  costs: Record<Blood, number>;
  gut: { score: number; weight: number };
}

/** Returns the food's score for the average body. Cached, because a diary can contain thousands of foods. */
const usualScoreOf = cachePerObject((food: Food): UsualScore | undefined => {
  const set = SET_SCORES[food.kind];
  if (set) return { score: set.score, costs: { glucose: 0, fat: 0 }, gut: { score: 0, weight: 0 } };
  const gut = gutAnswerTo(food);
  if (!gut || !food.nutrients) return undefined;

  const nutrients = perEnergy(food.nutrients);
  const { carbohydrate, fat, saturatedFat } = nutrients;
  const carbs = carbohydrate < 5 ? 'Excellent' : rankByFibre(food, nutrients);
  const salt = rankSalt(nutrients);
  const saturated = lessIsBetter(saturatedFat, [5.5, 3.8, 2.4, 1.7]);
  const forSugar = rateForSugar(food, nutrients, carbs);
  const forFat = averageRank(fat < 1.5 ? [salt] : [saturated, saturated, saturated, salt]);

  // Foods without carbohydrate get no points for leaving blood sugar alone. The same goes for fat and blood
  // fat.
  const glucoseWeight = 0.35 * Math.min(carbohydrate / 12, 1);
  const saltWeight = 0.15;
  const fatWeight = 0.3 * Math.min(fat / 11, 1);
  const gutWeight = 0.45;
  const points =
    glucoseWeight * Math.round(forSugar) +
    (saltWeight + fatWeight) * Math.round(forFat) +
    gutWeight * gut.score;
  const kept =
    (KEPT_WHEN_PROCESSED[food.processing] ?? 1) / (glucoseWeight + saltWeight + fatWeight + gutWeight);
  return {
    score: points * kept,
    costs: {
      glucose: 100 * glucoseWeight * kept * poornessOf.glucose(food),
      fat: 100 * fatWeight * kept * poornessOf.fat(food),
    },
    gut: { score: gut.score, weight: gutWeight * kept },
  };
});
