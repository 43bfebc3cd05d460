import { cachePerObject } from '../../cache-per-object.ts';
import type { Food, FoodKind, Nutrients } from '../../tables/foods.ts';
import type { Blood } from './body.ts';

export const RANKS = ['Bad', 'Poor', 'Average', 'Good', 'Excellent'] as const;
export type Rank = (typeof RANKS)[number];

/** One reason for a response of the body, such as the salt in a food. Members see the category and its rank. */
export interface Factor {
  category: string;
  rank: Rank;
}

export const moreIsBetter = (amount: number, limits: readonly number[]): Rank =>
  RANKS[limits.filter((limit) => amount >= limit).length] ?? 'Average';

export const lessIsBetter = (amount: number, limits: readonly number[]): Rank =>
  RANKS[limits.filter((limit) => amount <= limit).length] ?? 'Average';

export const worseOf = (one: Rank, other: Rank): Rank =>
  RANKS.indexOf(one) < RANKS.indexOf(other) ? one : other;

/** Returns a number from 0, if all ranks are "Bad", to 100, if all are "Excellent". */
export const averageRank = (ranks: readonly Rank[]): number =>
  (100 * ranks.reduce((sum, rank) => sum + RANKS.indexOf(rank), 0)) / (ranks.length * (RANKS.length - 1));

/**
 * Converts nutrients per 100 g to nutrients per 100 kcal, so that water in the food doesn't change its ranks. If 200 g
 * have less than 100 kcal, returns the nutrients of 200 g.
 */
export function perEnergy(nutrients: Nutrients): Nutrients {
  const share = 100 / Math.max(nutrients.calories, 50);
  const scaled = Object.entries(nutrients).map(([name, per100]) => [name, per100 * share]);
  return Object.fromEntries(scaled) as Nutrients;
}

/** In grams per 100 kcal. Whole fruit with less fibre is ranked as if it had this much. */
const LEAST_SLOWED_IN_FRUIT = 1.8;

/** In grams per 100 kcal. Avoids a division by zero for foods without fibre. */
const LEAST_FIBRE = 0.3;

/**
 * Ranks carbohydrate by how much fibre comes with it, because fibre slows down digestion. In drinks, fibre doesn't count.
 * Dairy is ranked by the amount of carbohydrate alone.
 */
export function rankByFibre({ kind, processing }: Food, { carbohydrate, fibre }: Nutrients): Rank {
  if (kind === 'dairy') return lessIsBetter(carbohydrate, [20, 16, 12, 5]);
  const slowedBy = kind === 'drink' ? 0 : fibre;
  const least = kind === 'fruit' && processing < 2 ? LEAST_SLOWED_IN_FRUIT : LEAST_FIBRE;
  const rank = lessIsBetter(carbohydrate / Math.max(slowedBy, least), [40, 14, 10, 6]);
  // The most processed grain, such as puffed cereal, is digested fast even if it has much fibre.
  const isFast = processing === 4 && ['whole grain', 'refined grain', 'snack'].includes(kind);
  return isFast ? worseOf(rank, 'Poor') : rank;
}

/** Kinds of food that are cooked from several others. */
const DISHES: readonly FoodKind[] = ['dish', 'red meat dish'];

/**
 * Ranks the carbohydrate by how fast it reaches the blood. The most processed foods (`processing` 4) and potatoes
 * are digested fast, so they rank no better than "Average".
 */
export function rankCarbs(food: Food, nutrients: Nutrients): Rank {
  const rank = DISHES.includes(food.kind) ? rankDish(nutrients) : rankByFibre(food, nutrients);
  return food.processing === 4 || food.parent === 'Potatoes' ? worseOf(rank, 'Average') : rank;
}

/**
 * Ranks the carbohydrate of a cooked dish by how much fibre comes with it. For "Good" or "Excellent", a dish needs
 * more fibre than a single food: in a burrito, the fibre of the beans doesn't slow down the rice.
 */
const rankDish = ({ carbohydrate, fibre }: Nutrients): Rank =>
  lessIsBetter(carbohydrate / Math.max(fibre, LEAST_FIBRE), [40, 14, 4.5, 3.5]);

/**
 * Ranks fat by how much of it is saturated. The fat of ultra-processed foods ranks no better than "Poor", except in
 * nuts, and in pulses below `processing` 4, such as soya milk.
 */
export function rankFat({ kind, nutrients, processing }: Food): Rank {
  // Traces of fat, as in a banana, don't count.
  if (!nutrients || nutrients.fat < 1) return 'Excellent';
  const rank = lessIsBetter(nutrients.saturatedFat / nutrients.fat, [1, 0.45, 1 / 3, 0.25]);
  const isItsOwn = processing < 3 || kind === 'nut' || (kind === 'pulse' && processing < 4);
  return isItsOwn ? rank : worseOf(rank, 'Poor');
}

/** Whether members should eat less of this fat. False for olive oil, avocado and salmon. */
export const hasPoorFat = (food: Food): boolean => RANKS.indexOf(rankFat(food)) <= RANKS.indexOf('Average');

/** The limits of food labels, in grams: `some` and `much` for 100 g of food, `muchAtOnce` for a portion. */
const ON_LABELS = {
  sugar: { some: 5, much: 22.5, muchAtOnce: 27 },
  sodium: { some: 0.12, much: 0.6, muchAtOnce: 0.72 },
};

const hasNaturalSugar = ({ kind, processing }: Food) =>
  processing < 2 && ['fruit', 'vegetable', 'dairy', 'whole grain'].includes(kind);

/** Returns the grams of sugar that count: a third of it in whole fruit, vegetables, whole grain and plain dairy. */
export const countedSugarIn = (food: Food, { sugar }: Nutrients): number =>
  hasNaturalSugar(food) ? sugar / 3 : sugar;

export function rankSugar(food: Food, nutrients: Nutrients): Rank {
  const isMuch = !hasNaturalSugar(food) && (food.nutrients?.sugar ?? 0) > ON_LABELS.sugar.much;
  return isMuch ? 'Bad' : lessIsBetter(countedSugarIn(food, nutrients), [12, 7, 4, 2]);
}

/**
 * Returns a number from 0 to 100. The rank for sugar can't be better than `carbs`, so that white bread gets no points for
 * having little sugar.
 */
export const rateForSugar = (food: Food, nutrients: Nutrients, carbs: Rank): number =>
  averageRank([carbs, carbs, worseOf(carbs, rankSugar(food, nutrients))]);

export const rankSalt = ({ sodium }: Nutrients): Rank => lessIsBetter(sodium, [0.6, 0.35, 0.2, 0.1]);

/**
 * Lowers the rank of salt or sugar if a food label would call the amount medium or high. Foods with much energy, such as
 * cheese and raisins, would otherwise rank too well, because `rank` is based on 100 kcal.
 */
export function rankAsOnPack(food: Food, nutrient: 'sugar' | 'sodium', rank: Rank, grams: number): Rank {
  const amount = food.nutrients?.[nutrient] ?? 0;
  const { some, much, muchAtOnce } = ON_LABELS[nutrient];
  if (amount > much) return 'Bad';
  if (nutrient === 'sugar' && hasNaturalSugar(food)) return rank;
  const atOnce = (amount * grams) / 100;
  if (atOnce > muchAtOnce) return 'Bad';
  const isSome = amount > some || atOnce > muchAtOnce / 2;
  return isSome ? worseOf(rank, 'Poor') : rank;
}

/** Even the best carbohydrate and fat raise blood sugar and blood fat a little. */
const LEAST_POOR = 0.1;

/** How bad the food's carbohydrate is for blood sugar, and its fat for blood fat. 1 is the worst. */
export const poornessOf: Record<Blood, (food: Food) => number> = {
  glucose: cachePerObject((food: Food) => {
    if (!food.nutrients) return 0;
    const nutrients = perEnergy(food.nutrients);
    return Math.max(1 - rateForSugar(food, nutrients, rankCarbs(food, nutrients)) / 100, LEAST_POOR);
  }),
  fat: cachePerObject((food: Food) => Math.max(1 - averageRank([rankFat(food)]) / 100, LEAST_POOR)),
};
