import type { Food } from '../tables/foods.ts';
import type { Body } from './body.ts';
import { nutrientsOf, type EatenFood } from './eaten-foods.ts';
import { scoreOf } from './food-score.ts';

const PLANT_KINDS = ['fruit', 'herb', 'nut', 'pulse', 'vegetable', 'whole grain'];

/** Foods that are made of one plant, or are sorts of it, each after the food that names it. */
const SAME_PLANT = [
  'almonds almond-butter almond-milk',
  'apple apple-sauce green-apple',
  'apricots dried-apricots',
  'avocado guacamole',
  'banana banana-chips plantain',
  'chickpeas falafel hummus roasted-chickpeas',
  'coconut desiccated-coconut',
  'garlic garlic-powder',
  'ginger ground-ginger',
  'chilli chilli-flakes jalapenos',
  'cucumber gherkins',
  'figs dried-figs',
  'green-lentils red-lentils',
  'kidney-beans pinto-beans refried-beans',
  'mango dried-mango',
  'onion onion-powder pickled-onions',
  'peach nectarine tinned-peaches',
  'peanuts peanut-butter salted-peanuts',
  'pepper roasted-peppers',
  'pineapple tinned-pineapple',
  'plum prunes',
  'porridge-oats gluten-free-oats granola muesli oatcakes overnight-oats porridge-with-milk porridge-with-water',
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

/** How much of a meal a food is: by its energy, and what is eaten rather than drunk by its weight, too. */
function shareOf({ food, grams }: EatenFood): number {
  const energy = nutrientsOf({ food, grams }).calories;
  const isDrunk = food.portions[0]?.unit === 'ml';
  return Math.max(isDrunk ? energy : energy + grams / 2, 1);
}

/** The average over the foods, each by its share; none when no food has a number. So the whole stays within its parts. */
export function averageOf(
  eaten: readonly EatenFood[],
  numberOf: (food: Food) => number | undefined,
): number | undefined {
  let sum = 0;
  let shares = 0;
  for (const one of eaten) {
    const number = numberOf(one.food);
    if (number === undefined) continue;
    const share = shareOf(one);
    sum += number * share;
    shares += share;
  }
  return shares === 0 ? undefined : sum / shares;
}

/** From 0 to 100, for a meal, for all that was eaten in a day and for what is planned for a week. */
export function scoreTogether(eaten: readonly EatenFood[], body: Body): number | undefined {
  const average = averageOf(eaten, (food) => scoreOf(food, body));
  return average === undefined ? undefined : Math.round(average);
}

/** How processed the whole is, from 0 to 4: at most one step better than the most processed food in it. */
export function processingOf(eaten: readonly EatenFood[]): number | undefined {
  const average = averageOf(eaten, ({ processing }) => processing);
  if (average === undefined) return undefined;
  const worst = Math.max(...eaten.map(({ food }) => food.processing));
  return Math.max(Math.round(average), worst - 1);
}
