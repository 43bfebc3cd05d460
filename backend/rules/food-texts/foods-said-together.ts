import { ANIMALS } from '../../tables/food-words.ts';
import { mayContain, type Food } from '../../tables/foods.ts';

/**
 * Returns the foods that several names in a row mean: only tacos for "beef tacos", but prawns and a curry for "prawn curry".
 * Returns an empty list if the last food may be made of the others, as in "lentil pasta" or "spinach lasagne".
 */
export function foodsSaidTogether(foods: Food[]): Food[] {
  const last = foods.at(-1);
  if (!last || last.parent === 'Salads') return foods;
  const others = foods.slice(0, -1);
  if (last.kind === 'coffee and tea' || last.parent === 'Breakfast cereals')
    return others.every(({ parent }) => parent === 'Milk') ? foods : [];
  if (!others.every((food) => isEatenWith(food, last))) return [];
  return [...others.filter((food) => !isIn(food, last)), last];
}

/** Groups of foods that others are served on or beside. */
const PLATES = ['Bread', 'Eggs', 'Pancakes', 'Pasta and noodles', 'Potatoes', 'Rice and grains'];
export const isPlate = ({ parent }: Food): boolean => PLATES.includes(parent);

/** Matches kinds and groups of foods that bread and noodles aren't made of. */
const STAYS_ITSELF = /meat|poultry|fish|egg|cheese|mushrooms|tomatoes|avocado|spreads/i;
const PLANTS = ['herb', 'nut', 'pulse', 'vegetable'];

/** Whether both are eaten if one name follows the other. "Cheese toast" has cheese, but "lentil pasta" may have no pasta. */
function isEatenWith({ holds, kind, parent }: Food, last: Food): boolean {
  const staysItself = STAYS_ITSELF.test(`${kind} ${parent}`);
  const isPlant = PLANTS.includes(kind);
  if (isPlate(last)) return staysItself || (isPlant && last.parent === 'Eggs');
  if (!last.kind.endsWith('dish')) return false;
  // Burgers contain meat, but a nut burger may not.
  const animals = last.holds.filter((content) => ANIMALS.includes(content));
  if (animals.length > 0) return animals.some((content) => holds.includes(content));
  return staysItself || (isPlant && last.parent !== 'Pasta dishes');
}

/**
 * Whether the last food contains one that is eaten with it: an omelette has eggs, and a vegetable curry vegetables. Nuts count
 * beside it, because the usual curry has few or none.
 */
const isIn = ({ holds, kind }: Food, last: Food): boolean =>
  kind !== 'nut' &&
  (holds.length > 0 || !isPlate(last)) &&
  holds.every((content) => mayContain(last, content));

/** Groups of foods that can be followed by the name of their topping, as in "toast butter". */
const BASES = ['Bread', 'Breakfast cereals', 'Crackers', 'Eggs', 'Pancakes', 'Wheat cereals'];
const TOPPINGS = /meat|poultry|fish|eggs|cheese|fats|spreads|sweeteners|^milk$|^coffee/i;

/** Matches kinds of foods that can be followed by a fruit or vegetable, as in "ham peas". A "toffee apple" is one food. */
const BEFORE_PLANTS = /dish|meat|poultry|fish|egg|dairy|fruit|grain|vegetable|pulse/;

/** Whether two names without a comma are two foods: "toast butter" and "ham peas" are, "cashew milk" isn't. */
export function areSeparate(first: Food, next: Food): boolean {
  // A bean salad is one dish, and so is a chicken chilli, although "chilli" alone is a pepper.
  if (next.parent === 'Salads' || next.parent === 'Peppers') return false;
  if (['fruit', 'pulse', 'vegetable'].includes(next.kind)) return BEFORE_PLANTS.test(first.kind);
  if (BASES.includes(first.parent)) return TOPPINGS.test(next.parent) && next.parent !== first.parent;
  return first.kind.endsWith('dish') && ['Potatoes', 'Rice and grains'].includes(next.parent);
}
