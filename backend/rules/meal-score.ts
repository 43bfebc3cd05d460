import type { Food } from '../data/foods.ts';
import { nutrientsOf, type EatenFood } from './eaten-foods.ts';
import { answersOf, scoreOf, type Answer } from './food-score.ts';

const PLANT_KINDS = ['fruit', 'herb', 'nut', 'pulse', 'vegetable', 'whole grain'];

/** Foods that are made of one plant, or are sorts of it, each after the food that names it. */
const SAME_PLANT = [
  'almonds almond-butter almond-milk',
  'apple apple-sauce green-apple',
  'apricots dried-apricots',
  'avocado guacamole',
  'banana banana-chips plantain',
  'chickpeas falafel hummus roasted-chickpeas',
  'chilli chilli-flakes jalapenos',
  'cucumber gherkins',
  'figs dried-figs',
  'green-lentils red-lentils',
  'kidney-beans pinto-beans refried-beans',
  'mango dried-mango',
  'onion pickled-onions',
  'peach nectarine tinned-peaches',
  'peanuts peanut-butter salted-peanuts',
  'pepper roasted-peppers',
  'pineapple tinned-pineapple',
  'plum prunes',
  'porridge-oats granola muesli oatcakes overnight-oats porridge-with-milk porridge-with-water',
  'potatoes baked-potato new-potatoes',
  'rye-bread crispbread',
  'sesame-seeds tahini',
  'sweetcorn corn-cakes corn-on-the-cob corn-tortilla popcorn',
  'tofu edamame miso-paste smoked-tofu soya-milk soya-mince soya-yoghurt tempeh',
  'tomato cherry-tomatoes salsa sun-dried-tomatoes tinned-tomatoes tomato-puree',
  'wholewheat-pasta bulgur-wheat chapati seeded-bread shredded-wheat wheat-biscuits wholemeal-bread wholemeal-flour',
].map((ids) => ids.split(' '));

const plants = new Map(SAME_PLANT.flatMap((ids) => ids.map((id) => [id, ids[0]!])));

/** Names the plant by a food that is made of it. */
export const plantOf = ({ id }: Food): string => plants.get(id) ?? id;

/** The different plants in what was eaten, ultra-processed ones left out: for each the first food that is made of it. */
export function plantsIn(eaten: readonly EatenFood[]): Food[] {
  const fromPlants = eaten
    .map(({ food }) => food)
    .filter(({ kind, processing }) => processing < 4 && PLANT_KINDS.includes(kind));
  return [...Map.groupBy(fromPlants, plantOf).values()].map(([first]) => first!);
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
