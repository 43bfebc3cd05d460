import { DAIRY_AND_FATS } from './food-table/dairy-and-fats.ts';
import { DRINKS } from './food-table/drinks.ts';
import { FRUIT_AND_VEGETABLES } from './food-table/fruit-and-vegetables.ts';
import { MEALS } from './food-table/meals.ts';
import { MEAT_FISH_AND_EGGS } from './food-table/meat-fish-and-eggs.ts';
import { NUTS_AND_CONDIMENTS } from './food-table/nuts-and-condiments.ts';
import { PULSES_AND_GRAINS } from './food-table/pulses-and-grains.ts';
import { SWEETS_AND_SNACKS } from './food-table/sweets-and-snacks.ts';
import { TEST_MEALS_AND_SUPPLEMENTS } from './food-table/test-meals-and-supplements.ts';

/**
 * What members eat, a food a row. Numbers are for 100 g or 100 ml: kilocalories, then grams of carbohydrate without
 * fibre, sugar, fibre, protein, fat and saturated fat, then milligrams of sodium. A food without numbers can't be
 * scored.
 *
 * - `picture` is the name of a file in assets/images/food.
 * - `parent`: foods with the same one can be swapped for each other. What some can’t have in place of its like has one
 *   of its own: grapefruit changes how medicines work, oats can be free of gluten, and goat’s milk isn’t from a cow.
 * - `holds`: what some members avoid and it holds, with a question mark where only some of its kind do. Swaps and the
 *   diets of recipes rest on it, so when in doubt, write it down.
 * - `upf`: how processed it is, from 0 (not at all) to 4 (ultra-processed, with a high risk).
 * - `portions`: what it is counted in, and the grams or millilitres of one.
 */
export const FOOD_ROWS: readonly string[] = [
  FRUIT_AND_VEGETABLES,
  PULSES_AND_GRAINS,
  MEAT_FISH_AND_EGGS,
  DAIRY_AND_FATS,
  NUTS_AND_CONDIMENTS,
  MEALS,
  SWEETS_AND_SNACKS,
  DRINKS,
  TEST_MEALS_AND_SUPPLEMENTS,
].flatMap((table) => table.trim().split('\n').slice(1).filter(Boolean));
