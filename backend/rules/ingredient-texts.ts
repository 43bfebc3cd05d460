import type { Unit } from '~/domain/meal/unit';
import { roundToDecimalPlaces } from '~/utils/quantities';

import { uncookedOf, type Food } from '../tables/foods.ts';
import { readAmount } from './ingredient-amounts.ts';
import { countOut } from './ingredient-counts.ts';
import { findFoods, putKindFirst } from './ingredient-foods.ts';
import { phrasesLeavingOut } from './left-out-foods.ts';
import { wordsOf } from './words.ts';

export interface Ingredient {
  text: string;
  food?: Food;
  quantity?: number;
  /** Missing where the quantity counts the portion. */
  unit?: Unit;
  portion?: Food['portions'][number];
}

/** What is left of a tin once its water or oil is poured away, which the weight on it includes. */
const DRAINED: Partial<Record<Food['kind'], number>> = { fish: 0.75, fruit: 0.6, pulse: 0.6 };

/** In letters. Longer lines stay text: reading 10,000 letters of "1 1 1 …" takes seconds. */
const LONGEST_LINE = 500;

/** What a line tells of, as cooks and members write it: "250 ml milk", "2 garlic cloves" or "prawn curry". */
export function readIngredients(line: string): [Ingredient, ...Ingredient[]] {
  const text = line.replace(/^[\s•*▢☐-]+/, '').trim();
  if (text.length > LONGEST_LINE) return [{ text }];
  const plain = putKindFirst(text.replace(/\bdash\b/i, 'splash'));
  const { quantity, unit, rest } = readAmount(plain);
  const [food, ...others] = findFoods(rest).toReversed();
  // Nobody can tell how much of 300 g of chicken pasta is chicken.
  if (!food || (unit && others.length > 0)) return [{ text, quantity, unit }];
  if (!unit || quantity === undefined)
    return [
      { text, ...countOut(food, quantity, wordsOf(rest)) },
      ...others.map((other) => ({ text, ...countOut(other, undefined, []) })),
    ];

  const isEatenWhole = !/\b(?:tin|can)s?\b/i.test(rest) || food.processing > 2;
  const share = isEatenWhole ? 1 : (DRAINED[food.kind] ?? 1);
  return [{ text, food, quantity: roundToDecimalPlaces(quantity * share, 2), unit }];
}

/** The same of a line that tells of one food, and is unknown where it tells of more. */
export function readIngredient(line: string): Ingredient {
  const [ingredient, ...others] = readIngredients(line);
  return others.length === 0 ? ingredient : { text: line };
}

const SAYS_COOKED =
  /\b(?:(?:cooked|boiled)(?! (?:according|as|following|for|until))|roast(?:ed)?|grilled|leftover|ready|fresh (?:\w+ )?(?:pasta|noodles)|microwave|pouch|tin(?:s|ned)?|can(?:s|ned)?)\b/i;

/** Not "1 chicken breast". */
const WHOLE_BIRD =
  /^((?:an?|1)(?: (?:large|medium|small|organic|free[ -]range|rotisserie|roast))*) chicken(?=$|[,(]| \()/i;

/** Where cooks don't say how much, they mean the mill. */
const SEASONING = /^pepper$/i;

/** The same for what is yet to be cooked: pasta and lentils are weighed dry, and meat raw, but not what comes in tins. */
export function readRecipeLine(written: string): Ingredient {
  // "You can use green ones" tells of no tin.
  const line = written.replace(/\byou can\b/gi, 'you may');
  const ingredient = readIngredient(
    line.replace(WHOLE_BIRD, '$1 whole chicken').replace(SEASONING, 'black pepper'),
  );
  const { food, unit } = ingredient;
  // Nobody eats the litre of oil that something swims in.
  if (/\bdeep[\s-]fry/i.test(line)) return { ...ingredient, food: undefined };
  // The shopping list shows the food's name: "Dark chocolate" would hide that it must be nut-free.
  if (food && phrasesLeavingOut(line).length > 0 && phrasesLeavingOut(food.name).length === 0)
    return { ...ingredient, food: undefined };
  if (!food || !unit || SAYS_COOKED.test(line) || food.portions[0]?.name === 'half tin') return ingredient;
  return { ...ingredient, food: uncookedOf(food) ?? food };
}
