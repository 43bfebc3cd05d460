import { roundToDecimalPlaces } from '~/utils/quantities';

import type { Food } from '../tables/foods.ts';
import type { Ingredient } from './ingredient-texts.ts';
import { wordsOf } from './words.ts';

/** What one of it weighs, in grams, where its portion is only a part or a helping. */
const WHOLE: Record<string, number> = {
  lemon: 60,
  lime: 45,
  mango: 300,
  pineapple: 900,
  melon: 1000,
  watermelon: 3000,
  grapes: 5,
  strawberries: 12,
  blueberries: 1.5,
  raspberries: 4,
  blackberries: 5,
  cherries: 8,
  cucumber: 300,
  lettuce: 300,
  beetroot: 80,
  swede: 600,
  turnip: 150,
  celeriac: 600,
  fennel: 250,
  broccoli: 350,
  cauliflower: 600,
  aubergine: 250,
  cabbage: 900,
  'red-cabbage': 900,
  'pak-choi': 150,
  'brussels-sprouts': 15,
  'butternut-squash': 900,
  pumpkin: 2500,
  mushrooms: 15,
  asparagus: 15,
  prawns: 10,
  almonds: 1.2,
  walnuts: 4,
  cashews: 1.5,
  hazelnuts: 1.2,
  peanuts: 0.8,
  chestnuts: 9,
  pistachios: 0.7,
  pecans: 2,
  'macadamia-nuts': 2.5,
  crisps: 2,
  'vegetable-crisps': 2,
  'tortilla-chips': 2.5,
  'cheese-puffs': 1,
  'salted-pretzels': 2,
  baguette: 250,
  pizza: 350,
  'margherita-pizza': 350,
  'pepperoni-pizza': 380,
  'vegetable-pizza': 380,
};

const PACKS = [
  'tin',
  'can',
  'jar',
  'pack',
  'package',
  'packet',
  'box',
  'bag',
  'pouch',
  'tub',
  'pot',
  'carton',
  'punnet',
  'sachet',
  'block',
  'stick',
];

/** What is in a tin, a pack or whatever else it is sold in, in grams, where its portion is only a part. */
const IN_A_PACK: Record<string, number> = {
  'coconut-milk': 400,
  'light-coconut-milk': 400,
  'green-lentils': 240,
  sweetcorn: 165,
  spinach: 200,
  rocket: 80,
  halloumi: 225,
  feta: 200,
  mozzarella: 125,
  butter: 113,
  hummus: 200,
  pesto: 190,
  tofu: 280,
  cinnamon: 3,
  'dried-yeast': 7,
};

/** How many are on a plate where nobody counts them. */
const ON_A_PLATE: Record<string, number> = {
  'chicken-nuggets': 6,
  'meat-free-nuggets': 6,
  'vegan-nuggets': 6,
  'chicken-wings': 5,
  meatballs: 5,
  'fish-fingers': 3,
  falafel: 4,
  dumplings: 6,
  pierogi: 6,
  sushi: 8,
  'onion-rings': 6,
  pancakes: 3,
};

const PLATES = ['bowl', 'few', 'handful', 'helping', 'plate', 'portion', 'serving'];

/** A helping as large as this may be all that there is in the pack. */
const LEAST_IN_A_PACK = 100;

/** Nobody counts more than two of these without saying so. */
const HELPINGS = ['portion', 'handful', 'heaped tablespoon', 'tablespoon', 'teaspoon', 'pinch'];

/** So many of a food, in what the words name. No food where nobody can say how much that is. */
export function countOut(
  food: Food,
  quantity: number | undefined,
  words: string[],
): Omit<Ingredient, 'text'> {
  const [usual] = food.portions;
  const isPack = words.some((word) => PACKS.includes(word));
  const isInSpoons = words.some((word) => word.startsWith('spoon'));
  const named = food.portions.find(
    // A jar of olives is no olive.
    ({ name }) =>
      (isInSpoons && name.endsWith('spoon')) ||
      (wordsOf(name).every((word) => words.includes(word)) && (!isPack || PACKS.includes(name))),
  );
  const onPlate = ON_A_PLATE[food.id];
  if (onPlate && (quantity === undefined || words.some((word) => PLATES.includes(word))))
    return { food, quantity: (quantity ?? 1) * onPlate, portion: usual };
  if (quantity === undefined || named) return { food, quantity, portion: named ?? usual };

  const weight = (isPack ? IN_A_PACK : WHOLE)[food.id];
  if (weight && !words.some((word) => ['handful', 'few', 'piece'].includes(word))) {
    return { food, quantity: roundToDecimalPlaces(quantity * weight, 2), unit: 'g' };
  }
  if (usual?.name.startsWith('half')) return { food, quantity: 2 * quantity, portion: usual };
  const { name = '', amount = 0 } = usual ?? {};
  const isKnown = isPack
    ? PACKS.includes(name) || amount >= LEAST_IN_A_PACK
    : quantity <= 2 || !HELPINGS.includes(name);
  return isKnown ? { food, quantity, portion: usual } : { quantity };
}
