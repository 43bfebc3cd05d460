import { OF_ANIMALS } from '../tables/food-words.ts';
import { foods, uncookedFoods, type AvoidedContent, type Food } from '../tables/foods.ts';
import type { Body } from './body.ts';
import { scoreOf } from './food-score.ts';

const WORTH_ADVISING = 50;
const NOTABLY_BETTER = 8;
const MOST_SWAPS = 6;

/** One nut or shellfish isn't like another to those who can't have it, so no swap leads to any. */
const NEVER_ADVISED: AvoidedContent[] = ['alcohol', 'nuts', 'shellfish'];

/**
 * Foods that can take the place of this one and score better, the best first. Nobody here knows why a member eats what
 * they eat, so a swap never brings in meat, milk, gluten or anything else to avoid that this food is free of.
 * Many who eat one meat eat no beef or no pork: of meat, only poultry is advised.
 */
export function betterSwapsFor(food: Food, body: Body): Food[] {
  const least = Math.max(WORTH_ADVISING, (scoreOf(food, body) ?? 0) + NOTABLY_BETTER);
  const canBring = new Set(food.holds.filter((content) => !NEVER_ADVISED.includes(content)));
  // Only vegans do without honey.
  if (OF_ANIMALS.some((content) => food.holds.includes(content))) canBring.add('honey');
  return (food.cooked ? uncookedFoods : foods)
    .filter(({ parent }) => parent === food.parent)
    .filter((swap) => swap.holds.concat(swap.mayHold).every((content) => canBring.has(content)))
    .filter(({ holds, kind }) => !holds.includes('meat') || kind === 'poultry')
    .map((swap) => ({ swap, score: scoreOf(swap, body) ?? 0 }))
    .filter(({ score }) => score >= least)
    .sort((one, other) => other.score - one.score)
    .slice(0, MOST_SWAPS)
    .map(({ swap }) => swap);
}
