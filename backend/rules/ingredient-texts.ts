import { Unit } from '~/domain/meal/unit';

import type { Food } from '../data/foods.ts';
import { findFoodIn } from './food-search.ts';

export interface Ingredient {
  text: string;
  quantity?: number;
  unit?: Unit;
  food?: Food;
}

const UNITS = new Map(
  Object.entries({
    g: Unit.grams,
    gram: Unit.grams,
    grams: Unit.grams,
    ml: Unit.millilitres,
    oz: Unit.ounces,
    pint: Unit.pints,
    cup: Unit.usCups,
    cups: Unit.usCups,
    tsp: Unit.usTeaspoon,
    teaspoon: Unit.usTeaspoon,
    teaspoons: Unit.usTeaspoon,
    tbsp: Unit.usTablespoon,
    tablespoon: Unit.usTablespoon,
    tablespoons: Unit.usTablespoon,
  }),
);

const NUMBERS: Record<string, number> = { a: 1, an: 1, one: 1, two: 2, three: 3, four: 4, half: 0.5 };

/** "200 g chickpeas", "two eggs" or "olive oil": how much of what, and the food if it is known. */
export function readIngredient(text: string): Ingredient {
  const [, amount = '', word = '', rest = ''] =
    /^(\d+(?:\.\d+)?(?=\s?[a-z])|an?\b|one\b|two\b|three\b|four\b|half\b)?\s*([a-z]*)(.*)$/i.exec(text) ?? [];
  const unit = amount ? UNITS.get(word.toLowerCase()) : undefined;
  const quantity = amount ? (NUMBERS[amount.toLowerCase()] ?? Number(amount)) : undefined;
  return { text, quantity, unit, food: findFoodIn(unit ? rest : `${word}${rest}`) };
}

/** The ingredients that a text names, one a line or one after the other. */
export const readIngredients = (text: string): Ingredient[] =>
  text
    .split(/[\n,;.]|\band\b|\bwith\b/i)
    .map((part) => part.trim())
    .filter((part) => /[a-z]/i.test(part))
    .slice(0, 100)
    .map(readIngredient);
