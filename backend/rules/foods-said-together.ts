import { ANIMALS } from '../tables/food-words.ts';
import type { Food } from '../tables/foods.ts';

/** Groups of foods that others are served on or beside. */
const PLATES = ['Bread', 'Eggs', 'Pancakes', 'Pasta and noodles', 'Potatoes', 'Rice and grains'];

/** Matches kinds and groups of foods that bread and noodles aren't made of. */
const STAYS_ITSELF = /meat|poultry|fish|egg|cheese|mushrooms|tomatoes|avocado|spreads/i;
const PLANTS = ['herb', 'nut', 'pulse', 'vegetable'];

/**
 * Returns the foods that several names in a row mean: only tacos for "beef tacos", but prawns and a curry for "prawn curry".
 * Returns an empty list if the last food may be made of the others, as in "lentil pasta" or "spinach lasagne".
 */
export function foodsSaidTogether(foods: Food[]): Food[] {
  const [last, ...others] = foods.toReversed();
  if (!last || last.parent === 'Salads') return foods;
  if (last.kind === 'coffee and tea' || last.parent === 'Breakfast cereals')
    return others.every(({ parent }) => parent === 'Milk') ? foods : [];

  const isPlate = PLATES.includes(last.parent);
  const isDish = last.kind.endsWith('dish') && !isPlate;
  const animals = last.holds.filter((content) => ANIMALS.includes(content));
  const isSure = ({ holds, kind, parent }: Food) => {
    if (isDish && animals.length > 0) return animals.some((content) => holds.includes(content));
    const mayHoldPlants = last.parent === 'Eggs' || (isDish && last.parent !== 'Pasta dishes');
    return (
      (mayHoldPlants && PLANTS.includes(kind)) ||
      ((isPlate || isDish) && STAYS_ITSELF.test(`${kind} ${parent}`))
    );
  };
  if (!others.every(isSure)) return [];
  const isIn = ({ holds }: Food) =>
    (isDish || holds.length > 0) &&
    holds.every((content) => last.holds.includes(content) || last.mayHold.includes(content));
  return [...others.filter((food) => !isIn(food)).toReversed(), last];
}

/** Groups of foods that can be followed by the name of their topping, as in "toast butter". */
const BASES = ['Bread', 'Breakfast cereals', 'Crackers', 'Eggs', 'Pancakes', 'Wheat cereals'];
const TOPPINGS = /meat|poultry|fish|eggs|cheese|fats|spreads|sweeteners|^milk$|^coffee/i;

/** Whether two names without a comma are two foods: "toast butter" and "ham peas" are, "cashew milk" isn't. */
export function areSeparate(first: Food, next: Food): boolean {
  // "Salad potatoes" are a kind of potato, and a chicken salad is one dish.
  if (first.parent === 'Salads' || next.parent === 'Salads') return false;
  // "Chicken chilli" is a dish.
  const isPlant = ['fruit', 'pulse', 'vegetable'].includes(next.kind) && next.parent !== 'Peppers';
  if (isPlant) return /dish|meat|poultry|fish|egg|dairy|fruit|grain|vegetable|pulse/.test(first.kind);
  if (BASES.includes(first.parent)) return TOPPINGS.test(next.parent) && next.parent !== first.parent;
  return first.kind.endsWith('dish') && ['Potatoes', 'Rice and grains'].includes(next.parent);
}
