import type { Unit } from '~/domain/meal/unit';

import type { Food } from '../data/foods.ts';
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

/** What one of it weighs, in grams, where its portion is only a part or a helping. */
const WHOLE: Record<string, number> = {
  lemon: 60,
  lime: 45,
  mango: 300,
  pineapple: 900,
  melon: 1000,
  cucumber: 300,
  lettuce: 300,
  beetroot: 80,
  broccoli: 350,
  cauliflower: 600,
  aubergine: 250,
  'red-cabbage': 900,
  baguette: 250,
};

/** How cooks write what they need: "250 ml milk", "2 garlic cloves", "1½ kg potatoes, peeled" or "olive oil". */
export function readIngredient(line: string): Ingredient {
  const text = line.replace(/^[\s•*▢☐-]+/, '').trim();
  const { quantity, unit, rest } = readAmount(text) ?? { rest: text };
  const food = findIngredient(rest);
  if (!food || unit) return { text, food, quantity, unit };

  const words = wordsOf(rest);
  const [usual] = food.portions;
  const portion = food.portions.find(({ name }) => wordsOf(name).every((word) => words.includes(word)));
  if (quantity === undefined || portion) return { text, food, quantity, portion: portion ?? usual };
  const weight = WHOLE[food.id];
  if (weight) return { text, food, quantity: quantity * weight, unit: 'g' };
  return { text, food, quantity: usual?.name.startsWith('half') ? 2 * quantity : quantity, portion: usual };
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
