import { roundToDecimalPlaces, roundToStep } from '~/utils/quantities';

import type { Food, Nutrients } from './foods.ts';

/** Cooked weight of dry foods, which take up water: 100 g of dry white rice give 275 g. */
const DRY: Record<string, number> = {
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
  'egg-pasta': 2.3,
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
  'borlotti-beans': 2.5,
  'black-eyed-beans': 2.8,
  'mixed-beans': 2.9,
};

/** Cooked weight of meat and fish, which lose water: 100 g of raw beef mince give 75 g. */
const RAW: Record<string, number> = {
  'chicken-breast': 0.7,
  'chicken-thigh': 0.7,
  'turkey-mince': 0.8,
  'beef-steak': 0.75,
  'beef-mince': 0.75,
  'pork-chop': 0.75,
  'pork-belly': 0.75,
  venison: 0.75,
  veal: 0.7,
  'lamb-chop': 0.8,
  'lamb-mince': 0.8,
  'pork-mince': 0.75,
  'white-fish': 0.8,
  'tuna-steak': 0.8,
  // Their raw weight includes the bones.
  'roast-chicken': 0.5,
  'roast-lamb': 0.55,
  oxtail: 0.4,
};

/** Names of raw foods whose cooked name begins with "Roast". */
const SOLD_AS: Record<string, string> = {
  'roast-chicken': 'Raw chicken on the bone',
  'roast-lamb': 'Raw lamb on the bone',
};

/** The cooked version of an uncooked food. It weighs `weightFactor` times as much. */
export interface Cooked {
  food: Food;
  weightFactor: number;
  /** Words that mean the uncooked food if they come before its name, as in "dried chickpeas". */
  saidBefore: readonly string[];
}

function cookedFrom(food: Food): Cooked | undefined {
  const [dry, raw] = [DRY[food.id], RAW[food.id]];
  if (dry) return { food, weightFactor: dry, saidBefore: ['Uncooked', 'dried', 'dry'] };
  return raw ? { food, weightFactor: raw, saidBefore: ['Raw', 'uncooked'] } : undefined;
}

/** Returns the uncooked version of a food, as recipes and shops weigh it, or `undefined` if it has none. */
export function uncook(food: Food): Food | undefined {
  const cooked = cookedFrom(food);
  const [portion] = food.portions;
  if (!cooked || !food.nutrients || !portion) return undefined;
  const { weightFactor, saidBefore } = cooked;
  const nutrients = Object.entries(food.nutrients).map(([name, per100]) => [
    name,
    name === 'sodium' ? per100 * weightFactor : roundToDecimalPlaces(per100 * weightFactor, 1),
  ]);
  return {
    ...food,
    id: `uncooked-${food.id}`,
    name: SOLD_AS[food.id] ?? `${saidBefore[0]} ${food.name.toLowerCase()}`,
    parent: `Uncooked ${food.parent.toLowerCase()}`,
    portions: [
      {
        name: portion.name === 'half tin' ? 'portion' : portion.name,
        amount: roundToStep(portion.amount / weightFactor, 5),
        unit: 'g',
      },
    ],
    nutrients: Object.fromEntries(nutrients) as Nutrients,
    cooked,
  };
}
