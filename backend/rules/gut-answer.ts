import { oncePer } from '../once-per.ts';
import type { Food, FoodKind } from '../tables/foods.ts';
import type { Body } from './body.ts';
import { averageRank, moreIsBetter, perEnergy, type Factor } from './food-factors.ts';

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
const COUNTS: Partial<Record<string, number>> = { fermentation: 2, meat: 3 };

const PROCESSING_RANKS = ['Good', 'Good', 'Average', 'Poor', 'Bad'] as const;

/** How well a food feeds the good bacteria of most guts, from 0 to 100, and why. */
export const gutAnswerTo = oncePer((food: Food): { score: number; factors: Factor[] } | undefined => {
  if (!food.nutrients) return undefined;
  const { fibre, protein } = perEnergy(food.nutrients);
  const ofKind = gutFactorOf(food);
  const factors: Factor[] = [
    { category: 'fibre', rank: moreIsBetter(fibre, [0.3, 0.9, 1.8, 3]) },
    ...(WITHOUT_PROTEIN.includes(food.kind)
      ? []
      : [{ category: 'protein', rank: moreIsBetter(protein, [1, 2.5, 4.5, 8]) }]),
    { category: 'processing', rank: PROCESSING_RANKS[food.processing] ?? 'Average' },
    ...(ofKind ? [ofKind] : []),
    ...(food.isFermented ? [{ category: 'fermentation', rank: 'Excellent' } as const] : []),
  ];
  const ranks = factors.flatMap(({ category, rank }) => Array(COUNTS[category] ?? 1).fill(rank));
  return { score: Math.round(averageRank(ranks)), factors };
});

const gutFactorOf = ({ kind, parent }: Food): Factor | undefined =>
  parent === STARCHY ? { category: 'vegetable', rank: 'Average' } : GUT_FACTORS[kind];

/** Whether `foods` contains the food. The gut results only name cooked foods, which include their uncooked ones. */
const includes = (foods: ReadonlySet<Food>, food: Food): boolean => foods.has(food.cooked?.food ?? food);

/** How well the food feeds the member's good bacteria, from 0 to 100. Their gut test decides about the foods it names. */
export function gutScoreOf(food: Food, { gutFoods }: Body): number | undefined {
  if (gutFoods && includes(gutFoods.boosters, food)) return 100;
  return gutFoods && includes(gutFoods.suppressors, food) ? 0 : gutAnswerTo(food)?.score;
}

const LEAST_OF_A_BOOSTER = 75;

export const isGutBooster = (food: Food, { gutFoods }: Body): boolean =>
  gutFoods ? includes(gutFoods.boosters, food) : (gutAnswerTo(food)?.score ?? 0) >= LEAST_OF_A_BOOSTER;
