import { oncePer } from '../once-per.ts';
import type { Food, FoodKind, Nutrients } from '../tables/foods.ts';
import type { Blood } from './body.ts';

export const RANKS = ['Bad', 'Poor', 'Average', 'Good', 'Excellent'] as const;
export type Rank = (typeof RANKS)[number];

/** One thing that an answer of the body rests on, as members read it. */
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

/** From 0, if all are bad, to 100. */
export const averageRank = (ranks: readonly Rank[]): number =>
  (100 * ranks.reduce((sum, rank) => sum + RANKS.indexOf(rank), 0)) / (ranks.length * (RANKS.length - 1));

/**
 * What 100 kcal of the food hold, or 200 g where those hold less: the water in a food, or cooked with it, makes it neither
 * better nor worse.
 */
export function perEnergy(nutrients: Nutrients): Nutrients {
  const share = 100 / Math.max(nutrients.calories, 50);
  const scaled = Object.entries(nutrients).map(([name, per100]) => [name, per100 * share]);
  return Object.fromEntries(scaled) as Nutrients;
}

/** Whole fruit holds its sugar back as if it had so much fibre at least. */
const LEAST_SLOWED_IN_FRUIT = 1.8;

/** In grams. Avoids a division by zero for foods without fibre. */
const LEAST_FIBRE = 0.3;

/** Fibre slows down the sugar that a food turns into, but not in a drink. That of milk is slow by itself. */
export function rankByFibre({ kind, processing }: Food, { carbohydrate, fibre }: Nutrients): Rank {
  if (kind === 'dairy') return lessIsBetter(carbohydrate, [20, 16, 12, 5]);
  const slowedBy = kind === 'drink' ? 0 : fibre;
  const least = kind === 'fruit' && processing < 2 ? LEAST_SLOWED_IN_FRUIT : LEAST_FIBRE;
  const rank = lessIsBetter(carbohydrate / Math.max(slowedBy, least), [40, 14, 10, 6]);
  // Grain that a factory has puffed, flaked or ground to a powder is digested fast, whatever its fibre.
  const isFast = processing === 4 && ['whole grain', 'refined grain', 'snack'].includes(kind);
  return isFast ? worseOf(rank, 'Poor') : rank;
}

/** Kinds of food that are cooked from several others. */
const DISHES: readonly FoodKind[] = ['dish', 'red meat dish'];

/**
 * Ranks the carbohydrate by how fast it reaches the blood. Ultra-processed foods and potatoes are digested fast,
 * so they rank no better than "Average".
 */
export function rankCarbs(food: Food, nutrients: Nutrients): Rank {
  const rank = DISHES.includes(food.kind) ? rankDish(food, nutrients) : rankByFibre(food, nutrients);
  return food.processing === 4 || food.parent === 'Potatoes' ? worseOf(rank, 'Average') : rank;
}

/** A dish needs more fibre for a good rank, because the fibre of its beans doesn't slow down the sugar of its rice. */
function rankDish(food: Food, nutrients: Nutrients): Rank {
  const carbohydratePerFibre = nutrients.carbohydrate / Math.max(nutrients.fibre, LEAST_FIBRE);
  return worseOf(rankByFibre(food, nutrients), lessIsBetter(carbohydratePerFibre, [40, 14, 5, 3.5]));
}

/** All fat is saturated in part. What a factory or a fryer took stays in the blood for long, whatever it was pressed from. */
export function rankFat({ kind, nutrients, processing }: Food): Rank {
  // A banana has a trace of it.
  if (!nutrients || nutrients.fat < 1) return 'Excellent';
  const rank = lessIsBetter(nutrients.saturatedFat / nutrients.fat, [1, 0.45, 1 / 3, 0.25]);
  const isItsOwn = processing < 3 || kind === 'nut' || (kind === 'pulse' && processing < 4);
  return isItsOwn ? rank : worseOf(rank, 'Poor');
}

/** Nobody should have less olive oil, avocado or salmon for the part of their fat that is saturated. */
export const hasPoorFat = (food: Food): boolean => RANKS.indexOf(rankFat(food)) <= RANKS.indexOf('Average');

/** From where on food labels say that there is some or much in 100 g, and much in a portion. */
const ON_LABELS = {
  sugar: { some: 5, much: 22.5, muchAtOnce: 27 },
  sodium: { some: 0.12, much: 0.6, muchAtOnce: 0.72 },
};

const hasNaturalSugar = ({ kind, processing }: Food) =>
  processing < 2 && ['fruit', 'vegetable', 'dairy', 'whole grain'].includes(kind);

/** The sugar inside whole fruit, vegetables, grain and plain milk counts for little. */
export const countedSugarIn = (food: Food, { sugar }: Nutrients): number =>
  hasNaturalSugar(food) ? sugar / 3 : sugar;

export function rankSugar(food: Food, nutrients: Nutrients): Rank {
  const isMuch = !hasNaturalSugar(food) && (food.nutrients?.sugar ?? 0) > ON_LABELS.sugar.much;
  return isMuch ? 'Bad' : lessIsBetter(countedSugarIn(food, nutrients), [12, 7, 4, 2]);
}

/** From 0 to 100. White bread has little sugar, but its carbohydrate turns into as much: that earns it nothing. */
export const rateForSugar = (food: Food, nutrients: Nutrients, carbs: Rank): number =>
  averageRank([carbs, carbs, worseOf(carbs, rankSugar(food, nutrients))]);

export const rankSalt = ({ sodium }: Nutrients): Rank => lessIsBetter(sodium, [0.6, 0.35, 0.2, 0.1]);

/**
 * By energy, of which cheese and raisins have so much, their salt and sugar look small: but "Low" must mean what it does on
 * the pack, for so many grams.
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

/** Even the best carbohydrate and the best fat reach the blood. */
const LEAST_POOR = 0.1;

/** How poor the carbohydrate of a food is for the sugar of the blood, and its fat for that of the blood: 1 is the poorest. */
export const poornessOf: Record<Blood, (food: Food) => number> = {
  glucose: oncePer((food: Food) => {
    if (!food.nutrients) return 0;
    const nutrients = perEnergy(food.nutrients);
    return Math.max(1 - rateForSugar(food, nutrients, rankCarbs(food, nutrients)) / 100, LEAST_POOR);
  }),
  fat: oncePer((food: Food) => Math.max(1 - averageRank([rankFat(food)]) / 100, LEAST_POOR)),
};
