import { foods, uncookedFoods, type Food } from '../tables/foods.ts';
import { OTHER_FOOD_NAMES } from '../tables/other-food-names.ts';
import { toAmerican } from './american-words.ts';
import { AVERAGE_BODY, type Body } from './body.ts';
import { scoreOf } from './food-score.ts';
import { isGutBooster } from './gut-answer.ts';
import { distanceOf, wordsOf, type Typed } from './words.ts';

/** As Britons write it, then as Americans do, where they differ. */
export const spellingsOf = (name: string) => [...new Set([name, toAmerican(name)])];

const ownNamesOf = ({ name, brand = '' }: Food) => spellingsOf(`${name} ${brand}`);
const namesOf = (food: Food) => [...ownNamesOf(food), ...(OTHER_FOOD_NAMES[food.name]?.split('; ') ?? [])];

/** Every name that a food goes by, its own first. */
export const foodNames = [
  ...foods.flatMap((food) => namesOf(food).map((name) => ({ food, words: wordsOf(name) }))),
  ...uncookedFoods.flatMap((food) =>
    (food.cooked?.saidBefore ?? []).flatMap((word) =>
      namesOf(food.cooked?.food ?? food).map((name) => ({ food, words: wordsOf(`${word} ${name}`) })),
    ),
  ),
];

/** "Rice pudding" means that before it means pudding rice. */
const ownNamesFirst = [
  ...foods.flatMap((food) => ownNamesOf(food).map((name) => ({ food, words: wordsOf(name) }))),
  ...foodNames,
];

/**
 * The foods that a member may mean, and how far the nearest of their names is from what was typed. Whoever typed nothing
 * looks for something to eat.
 */
export function searchFoods(typed: Typed): Map<Food, number> {
  const found = new Map<Food, number>();
  for (const { food, words } of ownNamesFirst) {
    if (food.cooked && typed.length === 0) continue;
    const distance = distanceOf(typed, words);
    if (distance !== undefined) found.set(food, Math.min(distance, found.get(food) ?? Infinity));
  }
  return found;
}

/** Behind everything that was found by its name. */
const RELATED = 100;

/**
 * The foods that can stand in for the one that was named in full, the best first: whoever swaps it looks for these. No
 * other bread can for a gluten-free one.
 */
export function relativesOf(found: ReadonlyMap<Food, number>, body: Body): Map<Food, number> {
  const named = [...found].filter(
    ([{ name }, distance]) => distance === 0 && !/-free\b|^vegan\b/i.test(name),
  );
  const parents = new Set(named.map(([{ parent }]) => parent));
  const relatives = [...foods, ...uncookedFoods].filter(
    (food) => parents.has(food.parent) && !found.has(food),
  );
  return new Map(relatives.map((food) => [food, RELATED + 100 - (scoreOf(food, body) ?? 0)]));
}

/** What searches can be narrowed to. */
export const FOOD_FILTERS = {
  high_fibre: ({ nutrients }: Food) => (nutrients?.fibre ?? 0) >= 6,
  high_protein: ({ nutrients }: Food) => (nutrients?.protein ?? 0) >= 12,
  has_fermented: ({ isFermented }: Food) => isFermented,
  has_gut_booster: isGutBooster,
  has_photo: ({ picture }: Food) => picture !== undefined,
} as const;

/** Curated lists, by the names that the app knows them by. */
export const FOOD_LISTS = {
  KIV_ESSENTIALS: (food: Food) => food.processing < 2 && (scoreOf(food, AVERAGE_BODY) ?? 0) >= 80,
  KIV_MEAL_BOOSTERS: ({ kind, isFermented }: Food) => isFermented || ['herb', 'nut', 'pulse'].includes(kind),
};

export const isFoodList = (name: string): name is keyof typeof FOOD_LISTS => Object.hasOwn(FOOD_LISTS, name);
