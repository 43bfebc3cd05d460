import { foods, type Food } from '../data/foods.ts';
import { scoreOf } from './food-score.ts';

const NOTABLY_BETTER = 5;
const MOST_SWAPS = 6;

/** Foods that can take the place of this one and score better, the best first. */
export function betterSwapsFor(food: Food): Food[] {
  const least = (scoreOf(food) ?? 0) + NOTABLY_BETTER;
  return foods
    .filter(({ parent }) => parent === food.parent)
    .map((swap) => ({ swap, score: scoreOf(swap) ?? 0 }))
    .filter(({ score }) => score >= least)
    .sort((one, other) => other.score - one.score)
    .slice(0, MOST_SWAPS)
    .map(({ swap }) => swap);
}
