import { AVOIDED_CONTENTS, type AvoidedContent } from '../tables/foods.ts';
import { findDish, findIngredient, findUsual, findWhatIsIn, leavesOut } from './ingredient-foods.ts';
import { readIngredient, type Ingredient } from './ingredient-texts.ts';
import { wordsOf } from './words.ts';

const LONGEST_NAME = 100;
const MOST_PARTS = 100;
/** "Bagel with salmon and cream cheese" is one food. */
const MOST_PARTS_OF_A_NAME = 3;

/** How a meal comes, or when. */
const NAMES_NO_FOOD =
  /\b(?:bowl|plate|salad|smoothie|stir[- ]fry|snack|meal|breakfast|brunch|lunch|dinner)s?$/i;

const SAYS_WITHOUT = /^(?:no|without|minus|hold the)\b/i;

/** What a member tells of a meal: its name, and what is in it. */
export function readDescription(text: string): { name: string; ingredients: Ingredient[] } {
  const plain = text
    .replace(/\(([^)]*)\)/g, (_, aside: string) => (leavesOut(aside) ? ` ${aside} ` : ' '))
    .replace(/\s+/g, ' ')
    .trim()
    .replace(/^(?:(?:today|this \w+|for \w+),? )?i (?:had|ate) /i, '')
    // Nobody eats a pepper with rice.
    .replace(/^chill?i(?=$| with\b| and\b)/i, 'chilli con carne');
  const [title = '', ...details] = plain
    .split(/:|\bwith\b(?! no\b)|(?<!\bfree )\bfrom\b|\bat\b/i)
    .map((part) => part.trim());
  const parts = partsOf(plain);
  const leftOut = parts.flatMap(contentsLeftOut);
  const ingredients = parts
    .flatMap((part) => {
      if (SAYS_WITHOUT.test(part)) return { text: part };
      const ingredient = readIngredient(part);
      if (ingredient.food || leavesOut(part)) return ingredient;
      const food = findDish(part);
      if (food) return { ...ingredient, food, portion: food.portions[0] };
      return findWhatIsIn(part)?.map(readIngredient) ?? ingredient;
    })
    // "Muesli with milk, no nuts" is no usual muesli.
    .map((ingredient) => {
      const { holds = [], mayHold = [] } = ingredient.food ?? {};
      const isMeant = !leftOut.some((content) => holds.includes(content) || mayHold.includes(content));
      return isMeant ? ingredient : { text: ingredient.text };
    })
    // "Salmon bowl with salmon and rice" tells of one salmon.
    .filter(
      ({ food, quantity }, place, all) =>
        !food || quantity !== undefined || !all.slice(place + 1).some((later) => later.food === food),
    )
    .map(pourIntoCup);

  const [first, ...others] = ingredients;
  const isToldAgain = (word: string) => {
    const named = findIngredient(word);
    return !named || others.some(({ food }) => food === named);
  };
  // "Buddha bowl with rice and tofu" names the dish first, and then what is in it; "beef chilli with rice" only what is
  // beside it.
  const saysWhatIsInIt =
    plain.startsWith(`${title}:`) || (NAMES_NO_FOOD.test(title) && title.split(' ').every(isToldAgain));
  const isFirstTheTitle =
    details.length > 0 && !first?.food && others.some(({ food }) => food) && saysWhatIsInIt;
  const foods = ingredients.flatMap(({ food }) => food?.name.toLowerCase() ?? []).join(', ');
  return {
    name: capitalise(/^\d/.test(title) ? foods : title).slice(0, LONGEST_NAME),
    ingredients: isFirstTheTitle ? others : ingredients,
  };
}

/** What it names one by one. Beans on toast, and coffee with milk, are foods of their own. */
function partsOf(text: string): string[] {
  const parts: string[] = [];
  const phrases = text
    .replace(/[&+]|\bplus\b/gi, ' and ')
    // Buttered toast is a food of its own.
    .replace(/\bbuttered (?!toast)(.+?)(?=$|[,.;:]| (?:and|with|on)\b)/gi, '$1 and butter')
    // Porridge by itself holds cow's milk.
    .replace(
      /\bporridge(?: made)?(?= with\b[^,.;:]*\b(?:oat|almond|soya?|coconut|rice|cashew|hazelnut|pea) milk\b)/gi,
      'porridge oats',
    )
    // "Tea without milk and sugar" leaves out both.
    .replace(/\b((?:no|without) \w+) and (?=(?:milk|sugar|eggs?|nuts|cheese|butter)\b)/gi, '$1 or ')
    .replace(/,? (?:(?:and|but|with) )?(?=(?:no|without|minus|hold the) )/gi, ', ')
    // "Noodles, egg-free" are one food.
    .split(/[;:]|[,.](?!\d| (?:vegan|vegetarian|\w+[- ]free)(?! \w))/i);
  for (const phrase of phrases) {
    // Every second piece joins its neighbours.
    let pieces = phrase.split(/\s*\b(and|with|on)\b\s*/i);
    while (pieces.length > 0 && parts.length < MOST_PARTS) {
      let taken = Math.min(pieces.length, 2 * MOST_PARTS_OF_A_NAME - 1);
      while (taken > 1 && !isOneFood(pieces.slice(0, taken))) taken -= 2;
      parts.push(pieces.slice(0, taken).join(' ').trim());
      pieces = pieces.slice(taken + 1);
    }
  }
  return parts.filter((part) => /[a-z]/i.test(part));
}

/** "Pizza from the shop and a beer" is two: what comes after the place or the time is no part of a name. */
const isOneFood = (pieces: readonly string[]) =>
  !/\b(?:from|at|for|to)\b/i.test(pieces.slice(0, -1).join(' ')) &&
  (findIngredient(pieces.join(' ').replace(/^an? /i, '')) ??
    // There is no cheese in a vegan mac and cheese, but vegan cheese on toast is known by its parts.
    (!findIngredient(pieces[0] ?? '') && findUsual(pieces.join(' '))));

/** Of "no peanuts" or "without dairy", said by itself: nuts, or milk. */
function contentsLeftOut(part: string): AvoidedContent[] {
  if (!SAYS_WITHOUT.test(part) || !leavesOut(part)) return [];
  return wordsOf(part.replace(/\bdairy\b/i, 'milk')).flatMap((word) => [
    ...AVOIDED_CONTENTS.filter((content) => wordsOf(content).includes(word)),
    ...(findIngredient(word)?.holds ?? []),
  ]);
}

/** Milk beside coffee or tea is a splash, and no glass. */
function pourIntoCup(ingredient: Ingredient, _place: number, all: readonly Ingredient[]): Ingredient {
  const splash = ingredient.food?.portions.find(({ name }) => name === 'splash');
  const isInCup =
    ingredient.quantity === undefined && all.some(({ food }) => food?.kind === 'coffee and tea');
  return splash && isInCup ? { ...ingredient, portion: splash } : ingredient;
}

const capitalise = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);
