import { findFood } from '../tables/foods.ts';
import type { Ingredient } from './ingredient-texts.ts';

/** Drinks and dishes with cow's milk, and what is left of them without it. */
const WITHOUT_MILK: Record<string, string> = {
  'porridge-with-milk': 'porridge-oats',
  'coffee-with-milk': 'coffee',
  'tea-with-milk': 'tea',
  cappuccino: 'coffee',
  'flat-white': 'coffee',
  latte: 'coffee',
};

/**
 * Corrects the milk in a meal: a latte with almond milk contains no cow's milk, and milk with tea or black
 * coffee is a splash.
 */
export function correctMilk(ingredient: Ingredient, _place: number, all: readonly Ingredient[]): Ingredient {
  const { food, quantity } = ingredient;
  const isOtherMilkSaid = all.some(
    (other) =>
      other !== ingredient &&
      /^(?!(?:no|without)\b).*\bmilk\b/i.test(other.text) &&
      !other.food?.holds.includes('milk'),
  );
  const rest = isOtherMilkSaid && findFood(WITHOUT_MILK[food?.id ?? ''] ?? '');
  if (rest) return { ...ingredient, food: rest, portion: rest.portions[0] };

  const splash = food?.portions.find(({ name }) => name === 'splash');
  const isInCup = all.some((other) => other.food?.kind === 'coffee and tea' && !WITHOUT_MILK[other.food.id]);
  return splash && isInCup && quantity === undefined ? { ...ingredient, portion: splash } : ingredient;
}
