import type { Food, FoodKind, Nutrients } from '../data/foods.ts';

const RANKS = ['Bad', 'Poor', 'Average', 'Good', 'Excellent'] as const;

/** One thing that a food's score rests on. */
export interface Factor {
  category: string;
  rank: (typeof RANKS)[number];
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
  fruit: { category: 'fruit', rank: 'Excellent' },
  vegetable: { category: 'vegetable', rank: 'Excellent' },
  pulse: { category: 'booster_label', rank: 'Excellent' },
  'dark chocolate': { category: 'dark_chocolate', rank: 'Good' },
  'red meat': { category: 'meat', rank: 'Poor' },
  'processed meat': { category: 'meat', rank: 'Bad' },
};

/** The part of its score that a food keeps, by how processed it is. */
const KEPT_WHEN_PROCESSED = [1, 1, 0.95, 0.75, 0.55];
const PROCESSING_RANKS = ['Excellent', 'Excellent', 'Good', 'Poor', 'Bad'] as const;

export const noteOf = ({ kind }: Food): string | undefined => SET_SCORES[kind]?.note;

/** From 0 to 100; none for a food of which too little is known. */
export function scoreOf(food: Food): number | undefined {
  const set = SET_SCORES[food.kind];
  if (set) return set.score;
  const answers = answersOf(food);
  if (!answers) return undefined;
  const { glucose, fat, microbiome } = answers;
  const whole = 0.3 * glucose.score + 0.25 * fat.score + 0.45 * microbiome.score;
  return Math.round(whole * (KEPT_WHEN_PROCESSED[food.processing] ?? 1));
}

export function answersOf(food: Food): Answers | undefined {
  const { nutrients } = food;
  if (!nutrients) return undefined;
  const gutFactor = GUT_FACTORS[food.kind];
  return {
    glucose: toAnswer([
      { category: 'gi', rank: rankOfGlucose(nutrients) },
      { category: 'sugar', rank: rankOfSugar(food, nutrients) },
    ]),
    fat: toAnswer([
      ...(nutrients.fat < 1 ? [] : [{ category: 'fat_quality', rank: rankOfFat(nutrients) }]),
      { category: 'salt', rank: lessIsBetter(nutrients.sodium, [0.6, 0.4, 0.25, 0.1]) },
    ]),
    microbiome: toAnswer([
      { category: 'fibre', rank: moreIsBetter(nutrients.fibre, [0.5, 1.2, 2.5, 5]) },
      { category: 'protein', rank: moreIsBetter(nutrients.protein, [2, 5, 10, 18]) },
      { category: 'processing', rank: PROCESSING_RANKS[food.processing] ?? 'Average' },
      ...(gutFactor ? [gutFactor] : []),
      ...(food.isFermented ? [{ category: 'fermentation', rank: 'Excellent' } as const] : []),
    ]),
  };
}

function toAnswer(factors: Factor[]): Answers[Answer] {
  const points = factors.reduce((sum, { rank }) => sum + RANKS.indexOf(rank) * 25, 0);
  return { score: Math.round(points / factors.length), factors };
}

/** Fibre slows down the sugar that a food turns into. */
function rankOfGlucose({ carbohydrate, fibre }: Nutrients): Factor['rank'] {
  return carbohydrate < 5 ? 'Excellent' : lessIsBetter(carbohydrate / Math.max(fibre, 0.5), [35, 15, 9, 5]);
}

/** The sugar inside whole fruit, vegetables and plain milk counts for little. */
function rankOfSugar({ kind, processing }: Food, { sugar }: Nutrients): Factor['rank'] {
  const isNatural = processing < 2 && ['fruit', 'vegetable', 'dairy'].includes(kind);
  return lessIsBetter(isNatural ? sugar / 4 : sugar, [22.5, 12, 5, 2]);
}

const rankOfFat = ({ fat, saturatedFat }: Nutrients) =>
  lessIsBetter(saturatedFat / fat, [0.6, 0.45, 0.33, 0.2]);

const moreIsBetter = (amount: number, limits: number[]) =>
  RANKS[limits.filter((limit) => amount >= limit).length] ?? 'Average';

const lessIsBetter = (amount: number, limits: number[]) =>
  RANKS[limits.filter((limit) => amount <= limit).length] ?? 'Average';
