import { OF_ANIMALS } from '../../tables/food-words.ts';
import { foods, uncookedFoods, type AvoidedContent, type Food } from '../../tables/foods.ts';
import type { Body } from './body.ts';
import { scoreOf } from './food-score.ts';

const WORTH_ADVISING = 50;
const NOTABLY_BETTER = 8;
const MOST_SWAPS = 6;

/**
 * Swaps never contain these, even if the original food does. Members who eat one kind of nut may be allergic
 * to another.
 */
const NEVER_ADVISED: AvoidedContent[] = ['alcohol', 'nuts', 'shellfish'];

/**
 * Returns foods that can replace this one and have better scores, the best first. A swap contains no meat,
 * milk, gluten or other `AVOIDED_CONTENTS` that the original is free of, because the member may avoid them.
 * The only meat in swaps is poultry, because many members eat no beef or no pork.
 */
export function betterSwapsFor(food: Food, body: Body): Food[] {
  const least = Math.max(WORTH_ADVISING, (scoreOf(food, body) ?? 0) + NOTABLY_BETTER);
  const canBring = new Set(food.holds.filter((content) => !NEVER_ADVISED.includes(content)));
  // Swaps for animal products may contain honey, because only vegans avoid it.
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
