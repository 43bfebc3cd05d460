import { canBeRecommended, foods, isTestMeal, type Food } from '../../tables/foods.ts';
import { gutBacteria, type Bacterium } from '../../tables/gut-bacteria.ts';
import { AVERAGE_BODY } from '../scores/body.ts';
import { noteOf, scoreOf } from '../scores/food-score.ts';
import { gutAnswerTo } from '../scores/gut-answer.ts';
import { measure } from './laboratory.ts';

const LEAST_FOUND = 0.35;
const GAINED_BY_RETEST = 0.15;
/** In percent of all bacteria. The results list a hundred kinds, so their sum can't be more than 100%. */
const MOST_PERCENT = 1;
const MOST_FOODS = 12;

export interface FoundBacterium extends Bacterium {
  /** From 0, if there are none, to 1, the most that anybody has. */
  abundance: number;
  percent: number;
  isNew: boolean;
}

/**
 * Returns the good or bad bacteria in the member's gut. `cycle` is 1 for the first test. From test to test,
 * good bacteria increase a little and bad ones decrease.
 */
function bacteriaIn(username: string, cycle: number, kind: keyof typeof gutBacteria): FoundBacterium[] {
  const abundanceAt = (id: string, test: number) => {
    const change =
      (kind === 'good' ? 1 : -1) * GAINED_BY_RETEST * (test - 1) * measure(`${username}-${id}-change`);
    const abundance = Math.min(1, measure(`${username}-${id}`) + change);
    return abundance < LEAST_FOUND ? 0 : abundance;
  };
  return gutBacteria[kind].map((bacterium) => {
    const abundance = abundanceAt(bacterium.id, cycle);
    const isNew = cycle > 1 && abundance > 0 && abundanceAt(bacterium.id, cycle - 1) === 0;
    return { ...bacterium, abundance, percent: MOST_PERCENT * abundance, isNew };
  });
}

export function gutResultsOf(username: string, cycle: number) {
  const good = bacteriaIn(username, cycle, 'good');
  const bad = bacteriaIn(username, cycle, 'bad');
  const sum = (bacteria: FoundBacterium[]) => bacteria.reduce((all, { abundance }) => all + abundance, 0);
  return { good, bad, score: Math.round((100 * sum(good)) / (sum(good) + sum(bad))) };
}

/** Foods that feed the good bacteria (boosters), and foods that feed the bad ones (suppressors). */
export interface GutFoods {
  boosters: Food[];
  suppressors: Food[];
}

/**
 * All foods that gut results can name. Excludes foods with a fixed score, such as coffee, because their
 * effect on the gut is unknown.
 */
export const GUT_FOODS: Record<keyof GutFoods, readonly Food[]> = {
  boosters: foodsWith((score, forGut) => score >= 75 && forGut >= 75).filter(canBeRecommended),
  suppressors: foodsWith((score, forGut) => score <= 30 && forGut < 25),
};

function foodsWith(fits: (score: number, forGut: number) => boolean): Food[] {
  const known = foods.filter((food) => food.picture && !noteOf(food) && !isTestMeal(food));
  return known.filter((food) => fits(scoreOf(food, AVERAGE_BODY) ?? 50, gutAnswerTo(food)?.score ?? 50));
}

export function gutFoodsOf(username: string): GutFoods {
  const pick = (among: readonly Food[]) =>
    among
      .toSorted((one, other) => measure(username + one.id) - measure(username + other.id))
      .slice(0, MOST_FOODS);
  return { boosters: pick(GUT_FOODS.boosters), suppressors: pick(GUT_FOODS.suppressors) };
}
