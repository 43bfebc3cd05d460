import { foods, type Food } from '../data/foods.ts';
import { answersOf, scoreOf } from './food-score.ts';

/** Words without their plural endings and accents, so that "tomatoes" finds the tomato. */
export const wordsOf = (text: string): string[] =>
  text
    .toLowerCase()
    .normalize('NFD')
    .replace(/[^a-z0-9\s-]/g, '')
    .split(/[\s-]+/)
    .filter(Boolean)
    .map((word) => word.replace(/(?<=[a-z]{3})(?:(?<=o)es|s)$/, ''));

const searchable = foods.map((food) => ({ food, words: wordsOf(`${food.name} ${food.brand ?? ''}`) }));

/** The foods that the typed words may be the beginnings of, the closest first. Without a word: all of them. */
export function searchFoods(term: string): Food[] {
  const typed = wordsOf(term);
  return searchable
    .filter(({ words }) => typed.every((start) => words.some((word) => word.startsWith(start))))
    .map(({ food, words }) => ({ food, distance: distanceOf(typed, words) }))
    .sort((one, other) => one.distance - other.distance)
    .map(({ food }) => food);
}

/** A name that begins as typed comes first, then the one with fewer words besides. */
const distanceOf = (typed: string[], words: string[]) =>
  (typed[0] === undefined || words[0]?.startsWith(typed[0]) ? 0 : 10) + words.length - typed.length;

/** What searches can be narrowed to. */
export const FOOD_FILTERS = {
  high_fibre: ({ nutrients }: Food) => (nutrients?.fibre ?? 0) >= 6,
  high_protein: ({ nutrients }: Food) => (nutrients?.protein ?? 0) >= 12,
  has_fermented: ({ isFermented }: Food) => isFermented,
  has_gut_booster: (food: Food) => (answersOf(food)?.microbiome.score ?? 0) >= 80,
  has_photo: ({ picture }: Food) => picture !== undefined,
} as const;

/** Curated lists, by the names that the app knows them by. */
export const FOOD_LISTS = {
  KIV_ESSENTIALS: (food: Food) => food.processing < 2 && (scoreOf(food) ?? 0) >= 80,
  KIV_MEAL_BOOSTERS: ({ kind, isFermented }: Food) => isFermented || ['herb', 'nut', 'pulse'].includes(kind),
};

export const isFoodList = (name: string): name is keyof typeof FOOD_LISTS => Object.hasOwn(FOOD_LISTS, name);
