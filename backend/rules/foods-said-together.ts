import { ANIMALS } from '../tables/food-words.ts';
import type { Food } from '../tables/foods.ts';

/** What others come on, or beside. */
const PLATES = ['Bread', 'Eggs', 'Pancakes', 'Pasta and noodles', 'Potatoes', 'Rice and grains'];

/** What nobody makes bread or noodles of. */
const STAYS_ITSELF = /meat|poultry|fish|egg|cheese|mushrooms|tomatoes|avocado|spreads/i;
const PLANTS = ['herb', 'nut', 'pulse', 'vegetable'];

/**
 * What several names beside each other mean: "beef tacos" are tacos, and of a "prawn curry" the prawns come besides. None
 * where the last may be made of the others, such as "oat creamer", "lentil pasta" or "spinach lasagne".
 */
export function foodsSaidTogether(foods: Food[]): Food[] {
  const [last, ...others] = foods.toReversed();
  if (!last || others.length === 0 || last.parent === 'Salads') return foods;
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
