import type { Unit } from '~/domain/meal/unit';
import { roundToDecimalPlaces } from '~/utils/quantities';

import { uncookedOf, type Food } from '../data/foods.ts';
import { countOut } from './ingredient-counts.ts';
import { wordsOf } from './words.ts';
import { readAmount } from './ingredient-amounts.ts';
import { findDish, findIngredient, findWhatIsIn } from './ingredient-foods.ts';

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

/** How cooks write what they need: "250 ml milk", "2 garlic cloves", "1½ kg potatoes, peeled" or "olive oil". */
export function readIngredient(line: string): Ingredient {
  const text = line.replace(/^[\s•*▢☐-]+/, '').trim();
  const plain = text.replace(/\bdash\b/i, 'splash');
  const { quantity, unit, rest } = readAmount(plain) ?? { rest: plain };
  const food = findIngredient(rest);
  if (!food) return { text, quantity, unit };
  if (!unit || quantity === undefined) return { text, ...countOut(food, quantity, wordsOf(rest)) };

  const isEatenWhole = !/\b(?:tin|can)s?\b/i.test(rest) || food.processing > 2;
  const share = isEatenWhole ? 1 : (DRAINED[food.kind] ?? 1);
  return { text, food, quantity: roundToDecimalPlaces(quantity * share, 2), unit };
}

const SAYS_COOKED =
  /\b(?:cooked(?! (?:according|as|following|until))|boiled|roast(?:ed)?|grilled|leftover|ready|fresh (?:\w+ )?(?:pasta|noodles)|microwave|pouch|tin(?:s|ned)?|can(?:s|ned)?)\b/i;

/** The same for what is yet to be cooked: pasta and lentils are weighed dry, and meat raw, but not what comes in tins. */
export function readRecipeLine(line: string): Ingredient {
  const ingredient = readIngredient(line);
  const { food, unit } = ingredient;
  // Nobody eats the litre of oil that something swims in.
  if (/\bdeep[\s-]fry/i.test(line)) return { ...ingredient, food: undefined };
  if (!food || !unit || SAYS_COOKED.test(line) || food.portions[0]?.name === 'half tin') return ingredient;
  return { ...ingredient, food: uncookedOf(food) ?? food };
}

/** What a member tells of a meal: its name, and what is in it. */
export function readDescription(text: string): { name: string; ingredients: Ingredient[] } {
  const plain = text
    .replace(/\([^)]*\)/g, ' ')
    .replace(/\s+/g, ' ')
    .trim();
  const [title = '', ...details] = plain.split(/:|\bwith\b|\bfrom\b|\bat\b/i).map((part) => part.trim());
  const ingredients = plain
    .split(/[;:]|[,.](?!\d)|\band\b|\bwith\b|\bon\b|&|\+/i)
    .map((part) => part.trim())
    .filter((part) => /[a-z]/i.test(part))
    .slice(0, 100)
    .flatMap((part) => {
      const ingredient = readIngredient(part);
      if (ingredient.food) return ingredient;
      const food = findDish(part);
      if (food) return { ...ingredient, food, portion: food.portions[0] };
      return findWhatIsIn(part)?.map(readIngredient) ?? ingredient;
    })
    // "Salmon bowl with salmon and rice" tells of one salmon.
    .filter(
      ({ food, quantity }, place, all) =>
        !food || quantity !== undefined || !all.slice(place + 1).some((later) => later.food === food),
    );

  const [first, ...others] = ingredients;
  // "Buddha bowl with rice and tofu" names the dish first, and then what is in it.
  const isFirstTheTitle = details.length > 0 && !first?.food && others.some(({ food }) => food);
  const foods = ingredients.flatMap(({ food }) => food?.name.toLowerCase() ?? []).join(', ');
  return {
    name: capitalise(/^\d/.test(title) ? foods : title).slice(0, LONGEST_NAME),
    ingredients: isFirstTheTitle ? others : ingredients,
  };
}

const LONGEST_NAME = 100;

const capitalise = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);
