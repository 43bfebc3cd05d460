import { roundToDecimalPlaces, roundToStep } from '~/utils/quantities';

import type { Food, Nutrients } from './foods.ts';

/** How many times its dry weight each food has once it is cooked, the water that it took up included. */
const GROWS_BY: Record<string, number> = {
  'white-rice': 2.75,
  'basmati-rice': 2.75,
  'brown-rice': 2.9,
  'wild-rice': 3.5,
  quinoa: 3.05,
  couscous: 3.3,
  'bulgur-wheat': 4.1,
  'pearl-barley': 2.85,
  buckwheat: 3.7,
  spelt: 2.65,
  polenta: 5.1,
  pasta: 2.35,
  'wholewheat-pasta': 2.35,
  spaghetti: 2.35,
  'gluten-free-pasta': 2.25,
  'egg-noodles': 2.6,
  'rice-noodles': 3.35,
  'green-lentils': 3.05,
  'red-lentils': 3.25,
  'split-peas': 2.9,
  chickpeas: 2.3,
  'kidney-beans': 2.65,
  'black-beans': 2.6,
  'white-beans': 2.4,
  'butter-beans': 3.25,
  'pinto-beans': 2.4,
  'mixed-beans': 2.9,
};

/** What the cupboard holds of a food that is eaten boiled. Recipes and shops weigh it so. */
export function uncook(food: Food): Food | undefined {
  const growsBy = GROWS_BY[food.id];
  const [portion] = food.portions;
  if (!growsBy || !food.nutrients || !portion) return undefined;
  const nutrients = Object.entries(food.nutrients).map(([name, per100]) => [
    name,
    name === 'sodium' ? per100 * growsBy : roundToDecimalPlaces(per100 * growsBy, 1),
  ]);
  return {
    ...food,
    id: `uncooked-${food.id}`,
    name: `Uncooked ${food.name.toLowerCase()}`,
    parent: `Uncooked ${food.parent.toLowerCase()}`,
    portions: [{ name: 'portion', amount: roundToStep(portion.amount / growsBy, 5), unit: 'g' }],
    nutrients: Object.fromEntries(nutrients) as Nutrients,
    cooked: { food, growsBy },
  };
}
