import { roundToDecimalPlaces } from '~/utils/quantities';

import { IN_A_PACK, ON_A_PLATE, WHOLE } from '../tables/food-counts.ts';
import type { Food } from '../tables/foods.ts';
import type { Ingredient } from './ingredient-texts.ts';
import { wordsOf } from './words.ts';

const PACKS = 'tin can jar pack package packet box bag pouch tub pot carton punnet sachet block stick'.split(
  ' ',
);

const PLATES = 'bowl few handful helping plate portion serving stack'.split(' ');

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
