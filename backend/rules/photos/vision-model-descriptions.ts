import { z } from 'zod';

import { CapitalizeString } from '~/utils/format-text';

import type { Food } from '../../tables/foods.ts';
import { unifyNames } from '../food-texts/ingredient-foods.ts';
import { readIngredient, type Ingredient } from '../food-texts/ingredient-texts.ts';
import { comesWithout, isCalledSo, phrasesLeavingOut } from '../food-texts/left-out-foods.ts';
import { readDescription, SAYS_WITHOUT } from '../food-texts/meal-descriptions.ts';
import { askForJson, namedFood, orElse, seenMeal, shortList, shortText } from './vision-model.ts';

/** The app says “Almost there” after 15 seconds. */
const LONGEST_WAIT_MS = 20_000;

const QUESTION = `Which foods does the text below describe? Give the meal a short title. List each food once, with the grams that were eaten. Estimate what the text doesn't say. Use plain British names, such as "tuna" for "seared tuna steak" and "crisps" for "potato chips". But keep words that change what a food contains, as in "gluten-free pasta" and "porridge with oat milk". If the text says what a dish consists of, list that instead of the dish. For other dishes, such as "kedgeree", also give the ingredients. In "avoided", list what the person leaves out or can't eat, such as "nuts". Only if the text asks for a recipe, give its steps, the number of people that it serves, and the grams for all of them. Otherwise, give no steps, and 1. Respond only with JSON such as {"title": "…", "foods": [{"name": "…", "grams": 100, "ingredients": [{"name": "…", "grams": 50}]}], "serves": 1, "steps": [], "avoided": []}.`;

const answer = seenMeal.extend({
  title: shortText,
  foods: shortList(namedFood.extend({ ingredients: orElse([], shortList(namedFood)) })),
  avoided: orElse([], shortList(z.string())),
});

export interface DescribedMeal {
  name: string;
  ingredients: Ingredient[];
  serves?: number;
  steps?: string[];
}

/**
 * Asks the vision model which foods a text describes, and finds them in our table. The others stay text. Returns `undefined`
 * if the model finds no food, or if none is connected.
 */
export async function askAboutDescription(
  text: string,
  signal: AbortSignal,
): Promise<DescribedMeal | undefined> {
  if (!process.env.VISION_URL) return undefined;
  const question = `${QUESTION}\n\nText in British English:\n${text}`;
  const patience = AbortSignal.any([signal, AbortSignal.timeout(LONGEST_WAIT_MS)]);
  const { title, foods, avoided, serves, steps } = await askForJson(question, answer, patience);

  const phrases = [...phrasesIn(text), ...avoided.map((content) => `no ${content}`)];
  const toIngredient = ({ name, grams }: z.infer<typeof namedFood>): Ingredient => {
    const { food } = readIngredient(name);
    const ignored = food && phrases.find((phrase) => !isSuitable(food, phrase));
    if (food && !ignored) return { text: name, food, quantity: grams, unit: food.portions[0]?.unit };
    return { text: CapitalizeString(ignored ? `${name} (${ignored})` : name), quantity: grams, unit: 'g' };
  };
  const ingredients = foods
    .flatMap((named) => {
      const dish = toIngredient(named);
      const parts = named.ingredients.map(toIngredient);
      return parts.length === 0 || (dish.food && isUsual(dish.food, parts)) ? [dish] : parts;
    })
    .filter(({ quantity }) => quantity);
  if (ingredients.length === 0) return undefined;
  return { name: CapitalizeString(title), ingredients, serves: Math.round(serves) || 1, steps };
}

/** Whether the parts contain all that our dish contains. Those of a cappuccino with oat milk don't: ours has cow's milk. */
const isUsual = (dish: Food, parts: readonly Ingredient[]) =>
  dish.holds.every((content) => parts.some(({ food }) => !food || food.holds.includes(content)));

/** Returns the phrases that leave something out, such as "gluten-free" and "without ham or cheese". */
const phrasesIn = (text: string): string[] => [
  ...phrasesLeavingOut(unifyNames(text)),
  ...readDescription(text)
    .ingredients.filter((part) => SAYS_WITHOUT.test(part.text))
    // "No nuts with milk" has milk.
    .map((part) => part.text.replace(/ with .*/i, '')),
];

/** Whether the food may be in a meal that leaves something out, such as "no nuts" or "gluten-free". */
const isSuitable = (food: Food, phrase: string) =>
  // Removes "free", because `comesWithout` would refuse all foods in "fat-free yoghurt and honey".
  isCalledSo(phrase, food) || comesWithout(phrase.replace(/free/i, ''), food);
