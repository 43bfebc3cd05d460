import type { Food } from '../data/foods.ts';
import { nutrientsOf, type EatenFood } from './eaten-foods.ts';
import { answersOf, scoreOf, type Answer } from './food-score.ts';

const PLANT_KINDS = ['fruit', 'herb', 'nut', 'pulse', 'vegetable', 'whole grain'];

/** Foods that are made of the plant of another one, or are just another sort of it. */
const SAME_PLANT: Record<string, string> = {
  'cherry-tomatoes': 'tomato',
  edamame: 'tofu',
  falafel: 'chickpeas',
  granola: 'porridge-oats',
  'green-apple': 'apple',
  hummus: 'chickpeas',
  muesli: 'porridge-oats',
  'peanut-butter': 'peanuts',
  'porridge-with-milk': 'porridge-oats',
  'red-lentils': 'green-lentils',
  'wholemeal-bread': 'wholewheat-pasta',
};

/** Names the plant by a food that is made of it. */
export const plantOf = ({ id }: Food) => SAME_PLANT[id] ?? id;

/** The different plants in what was eaten, ultra-processed ones left out: for each the first food that is made of it. */
export function plantsIn(eaten: readonly EatenFood[]): Food[] {
  const plants = eaten
    .map(({ food }) => food)
    .filter(({ kind, processing }) => processing < 4 && PLANT_KINDS.includes(kind));
  return [...Map.groupBy(plants, plantOf).values()].map(([first]) => first!);
}

/** The average over the foods, each counted by its energy; none when no food has a number. */
function averageOf(
  eaten: readonly EatenFood[],
  numberOf: (food: Food) => number | undefined,
): number | undefined {
  let sum = 0;
  let weights = 0;
  for (const one of eaten) {
    const number = numberOf(one.food);
    if (number === undefined || one.grams === 0) continue;
    const weight = Math.max(nutrientsOf(one).calories, 1);
    sum += number * weight;
    weights += weight;
  }
  return weights === 0 ? undefined : sum / weights;
}

const MOST_FOR_VARIETY = 12;

/** From 0 to 100, for a meal and for all that was eaten in a day: every further plant lifts the whole. */
export function scoreTogether(eaten: readonly EatenFood[]): number | undefined {
  const average = averageOf(eaten, scoreOf);
  if (average === undefined) return undefined;
  const forVariety = Math.min(2 * Math.max(plantsIn(eaten).length - 1, 0), MOST_FOR_VARIETY);
  return Math.min(Math.round(average + forVariety), 100);
}

/** How the body answers to the whole in one respect. */
export function answerTogether(eaten: readonly EatenFood[], answer: Answer): number | undefined {
  const average = averageOf(eaten, (food) => answersOf(food)?.[answer].score);
  return average === undefined ? undefined : Math.round(average);
}

/** How processed the whole is, from 0 to 4. */
export function processingOf(eaten: readonly EatenFood[]): number | undefined {
  const average = averageOf(eaten, ({ processing }) => processing);
  return average === undefined ? undefined : Math.round(average);
}
