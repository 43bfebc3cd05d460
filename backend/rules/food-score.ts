import { oncePer } from '../once-per.ts';
import type { Food, FoodKind, Nutrients } from '../tables/foods.ts';

const RANKS = ['Bad', 'Poor', 'Average', 'Good', 'Excellent'] as const;
type Rank = (typeof RANKS)[number];

/** One thing that a food's score rests on. */
export interface Factor {
  category: string;
  rank: Rank;
}

/** How the body answers to a food; each answer has its own factors. */
export type Answer = 'glucose' | 'fat' | 'microbiome';
export type Answers = Record<Answer, { score: number; factors: Factor[] }>;

/** Kinds that have one score for all of their foods, and the note that tells why. */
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

/** What does the gut good whatever it holds; red and processed meat do it no good. */
const GUT_FACTORS: Partial<Record<FoodKind, Factor>> = {
  fish: { category: 'booster_label', rank: 'Excellent' },
  fruit: { category: 'fruit', rank: 'Excellent' },
  vegetable: { category: 'vegetable', rank: 'Excellent' },
  nut: { category: 'booster_label', rank: 'Excellent' },
  pulse: { category: 'booster_label', rank: 'Excellent' },
  'whole grain': { category: 'booster_label', rank: 'Good' },
  'dark chocolate': { category: 'dark_chocolate', rank: 'Good' },
  'red meat': { category: 'meat', rank: 'Bad' },
  'red meat dish': { category: 'meat', rank: 'Poor' },
  'processed meat': { category: 'meat', rank: 'Bad' },
};

/** Potatoes are vegetables, but feed the gut no better than grain does. */
const STARCHY = 'Potatoes';

/** Nobody eats these for their protein, or thinks less of them without. */
const WITHOUT_PROTEIN: readonly FoodKind[] = ['fruit', 'vegetable', 'nut', 'fat', 'drink', 'sauce', 'sweet'];

/** Factors that count more than once. */
const COUNTS: Partial<Record<string, number>> = { fat_quality: 3, fermentation: 2, gi: 2, meat: 3 };

/** The part of its score that a food keeps, by how processed it is. */
const KEPT_WHEN_PROCESSED = [1, 1, 0.95, 0.74, 0.55];
const PROCESSING_RANKS = ['Good', 'Good', 'Average', 'Poor', 'Bad'] as const;

const LOWEST_SCORE = 5;

export const noteOf = ({ kind }: Food): string | undefined => SET_SCORES[kind]?.note;

/** From 0 to 100; none for a food of which too little is known. */
export const scoreOf = oncePer((food: Food): number | undefined => {
  const set = SET_SCORES[food.kind];
  if (set) return set.score;
  const answers = answersOf(food);
  if (!answers || !food.nutrients) return undefined;
  // What holds no sugar or starch earns nothing by leaving the blood sugar alone, and so with fat.
  const { carbohydrate, fat } = perEnergy(food.nutrients);
  const weights: Record<Answer, number> = {
    glucose: 0.35 * Math.min(carbohydrate / 12, 1),
    fat: 0.15 + 0.3 * Math.min(fat / 11, 1),
    microbiome: 0.45,
  };
  const sum = weights.glucose + weights.fat + weights.microbiome;
  const points =
    weights.glucose * answers.glucose.score +
    weights.fat * answers.fat.score +
    weights.microbiome * answers.microbiome.score;
  const kept = KEPT_WHEN_PROCESSED[food.processing] ?? 1;
  return Math.max(Math.round((points / sum) * kept), LOWEST_SCORE);
});

export const answersOf = oncePer((food: Food): Answers | undefined => {
  if (!food.nutrients) return undefined;
  const nutrients = perEnergy(food.nutrients);
  const gutFactor = gutFactorOf(food);
  const gi = { category: 'gi', rank: rankOfGlucose(food, nutrients) };
  const sugar = { category: 'sugar', rank: rankOfSugar(food, nutrients) };
  return {
    glucose: {
      // White bread has little sugar, but turns into as much: that earns it nothing.
      score: toAnswer([gi, { ...sugar, rank: worseOf(gi.rank, sugar.rank) }]).score,
      factors: [gi, sugar],
    },
    fat: toAnswer([
      ...(nutrients.fat < 1.5
        ? []
        : [{ category: 'fat_quality', rank: lessIsBetter(nutrients.saturatedFat, [5.5, 3.8, 2.4, 1.7]) }]),
      { category: 'salt', rank: lessIsBetter(nutrients.sodium, [0.6, 0.35, 0.2, 0.1]) },
    ]),
    microbiome: toAnswer([
      { category: 'fibre', rank: moreIsBetter(nutrients.fibre, [0.3, 0.9, 1.8, 3]) },
      ...(WITHOUT_PROTEIN.includes(food.kind)
        ? []
        : [{ category: 'protein', rank: moreIsBetter(nutrients.protein, [1, 2.5, 4.5, 8]) }]),
      { category: 'processing', rank: PROCESSING_RANKS[food.processing] ?? 'Average' },
      ...(gutFactor ? [gutFactor] : []),
      ...(food.isFermented ? [{ category: 'fermentation', rank: 'Excellent' } as const] : []),
    ]),
  };
});

/**
 * What 100 kcal of the food hold, or 200 g where those hold less: the water in a food, or cooked with it, makes it neither
 * better nor worse.
 */
function perEnergy(nutrients: Nutrients): Nutrients {
  const share = 100 / Math.max(nutrients.calories, 50);
  const scaled = Object.entries(nutrients).map(([name, per100]) => [name, per100 * share]);
  return Object.fromEntries(scaled) as Nutrients;
}

const gutFactorOf = ({ kind, parent }: Food): Factor | undefined =>
  parent === STARCHY ? { category: 'vegetable', rank: 'Average' } : GUT_FACTORS[kind];

function toAnswer(factors: Factor[]): Answers[Answer] {
  let points = 0;
  let most = 0;
  for (const { category, rank } of factors) {
    const counts = COUNTS[category] ?? 1;
    points += counts * RANKS.indexOf(rank);
    most += counts * (RANKS.length - 1);
  }
  return { score: Math.round((100 * points) / most), factors };
}

const worseOf = (one: Rank, other: Rank): Rank => (RANKS.indexOf(one) < RANKS.indexOf(other) ? one : other);

/** Whole fruit holds its sugar back as if it had so much fibre at least. */
const LEAST_SLOWED_IN_FRUIT = 1.8;

/** Fibre slows down the sugar that a food turns into, but not in a drink. That of milk is slow by itself. */
function rankOfGlucose({ kind, processing }: Food, { carbohydrate, fibre }: Nutrients): Rank {
  if (carbohydrate < 5) return 'Excellent';
  if (kind === 'dairy') return lessIsBetter(carbohydrate, [20, 16, 12, 5]);
  const slowedBy = kind === 'drink' ? 0 : fibre;
  const least = kind === 'fruit' && processing < 2 ? LEAST_SLOWED_IN_FRUIT : 0.3;
  const rank = lessIsBetter(carbohydrate / Math.max(slowedBy, least), [40, 14, 10, 6]);
  // Grain that a factory has puffed, flaked or ground to a powder is digested fast, whatever its fibre.
  const isFast = processing === 4 && ['whole grain', 'refined grain', 'snack'].includes(kind);
  return isFast ? worseOf(rank, 'Poor') : rank;
}

/** From where on food labels say that there is some or much in 100 g, and much in a portion. */
const ON_LABELS = {
  sugar: { some: 5, much: 22.5, muchAtOnce: 27 },
  sodium: { some: 0.12, much: 0.6, muchAtOnce: 0.72 },
};
/** So much fibre in 100 g is high on a label, whatever else the food holds. */
const HIGH_IN_FIBRE = 6;

const hasNaturalSugar = ({ kind, processing }: Food) =>
  processing < 2 && ['fruit', 'vegetable', 'dairy', 'whole grain'].includes(kind);

/** The sugar inside whole fruit, vegetables, grain and plain milk counts for little. */
export const countedSugarIn = (food: Food, { sugar }: Nutrients): number =>
  hasNaturalSugar(food) ? sugar / 3 : sugar;

function rankOfSugar(food: Food, nutrients: Nutrients): Rank {
  const isMuch = !hasNaturalSugar(food) && (food.nutrients?.sugar ?? 0) > ON_LABELS.sugar.much;
  return isMuch ? 'Bad' : lessIsBetter(countedSugarIn(food, nutrients), [12, 7, 4, 2]);
}

/** All fat is saturated in part, but nobody should have less olive oil, avocado or salmon for that. */
export function hasPoorFat({ nutrients }: Food): boolean {
  if (!nutrients) return false;
  const { fat, saturatedFat } = nutrients;
  // A banana has a trace of it.
  return fat >= 1 && saturatedFat >= fat / 3;
}

/**
 * The rank that members read. A score goes by energy, of which cheese and raisins have so much that their salt and sugar
 * look small; but "Low" must mean what it does on the pack, for so many grams. And butter is no better a fat for there
 * being little of it in a cake.
 */
export function rankAsTold(food: Food, { category, rank }: Factor, grams = 100): Rank {
  if (category === 'fat_quality' && hasPoorFat(food)) return worseOf(rank, 'Average');
  if (category === 'fibre' && (food.nutrients?.fibre ?? 0) >= HIGH_IN_FIBRE) return 'Excellent';
  const nutrient = category === 'salt' ? 'sodium' : category === 'sugar' ? 'sugar' : undefined;
  if (!nutrient || !food.nutrients) return rank;
  const { some, much, muchAtOnce } = ON_LABELS[nutrient];
  const amount = food.nutrients[nutrient];
  if (amount > much) return 'Bad';
  if (nutrient === 'sugar' && hasNaturalSugar(food)) return rank;
  const atOnce = (amount * grams) / 100;
  if (atOnce > muchAtOnce) return 'Bad';
  const isSome = amount > some || atOnce > muchAtOnce / 2;
  return isSome && rank !== 'Bad' ? 'Poor' : rank;
}

const moreIsBetter = (amount: number, limits: number[]) =>
  RANKS[limits.filter((limit) => amount >= limit).length] ?? 'Average';

const lessIsBetter = (amount: number, limits: number[]) =>
  RANKS[limits.filter((limit) => amount <= limit).length] ?? 'Average';
