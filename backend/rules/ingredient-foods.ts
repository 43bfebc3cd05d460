import type { AvoidedContent, Food } from '../tables/foods.ts';
import { foodNames } from './food-search.ts';
import { wordsOf } from './words.ts';

/** What is said of an ingredient without making another food of it. */
const ASIDES = new Set(
  wordsOf(
    `the of some my our fresh freshly large small medium big thick thin ripe raw cooked uncooked organic live bio
    leftover lean boneless skinless frozen tinned canned drained rinsed washed peeled chopped diced sliced minced grated
    crushed beaten melted softened toasted roasted dried finely roughly thinly coarsely heaped level good
    quality cold warm hot room temperature plain whole half halved quartered head bunch handful pinch knob
    drizzle splash dash sprig stick tin can jar pack package packet box bag pouch tub block leaf fillet breast
    piece bit little few dry pitted stoned deseeded trimmed cubed shredded crumbled flaked torn streaky floret
    firm microwave picked seeded juiced cored packed thawed defrosted deveined shelled cut jumbo boiling sifted
    pot mug carton punnet sachet stalk thumb sized very best extra mature boiled squeeze unsweetened and in into
    cube chunk strip spoon spoonful ready crunchy smooth runny floury grilled baked steamed
    fried poached stewed mashed pureed braised sauteed wilted charred chargrilled griddled barbecued bbq marinated
    salted unsalted crusty creamy spicy homemade home made shop bought slow pan strong weak huge tiny mini double
    regular normal usual proper nice lovely simple quick local seasonal wild another couple several more just only
    lot load plenty`,
  ),
);

/**
 * Whoever can't have something means no usual food, but one that is known by that name. "Milk or a dairy-free one" may be
 * milk, though, and pasta with "no parmesan" is pasta.
 */
const LEAVES_OUT =
  /\b(?:vegan|vegetarian|veggie|plant[- ]based|non[- ]dairy|(?:egg|meat)less|(?:almond|cashew|coconut|oat|rice|soya?) cream|free[- ]from|\w+[- ]free(?![- ]range)|(?:no|without) (?:dairy|eggs?|fish|gluten|meat|milk|\w*nuts?|sesame|shellfish|soya?))\b(?<!\bor\b.*)/gi;

export const leavesOut = (text: string): boolean => text.search(LEAVES_OUT) >= 0;

/** What others have: of "vegan mac and cheese", macaroni cheese. */
export const findUsual = (text: string): Food | undefined => findIngredient(text.replace(LEAVES_OUT, ' '));

/** The food that a line of a recipe means; none where it may mean another, as "coconut milk" isn't milk. */
export function findIngredient(text: string): Food | undefined {
  // "Pasta (gluten-free)" is gluten-free pasta.
  const core = [...(text.match(LEAVES_OUT) ?? []), text.replace(LEAVES_OUT, ' ')]
    .join(' ')
    .replace(/\bfree[- ]range\b/gi, ' ')
    .replace(/\([^)]*\)?/g, ' ')
    .replace(
      /^(?:an?\s|\d+\s)?(?:large\s|big\s|small\s)?(?:bowl|plate|portion|helping|serving|glass)(?:e?s)?\sof\s/i,
      '',
    )
    .replace(/^(juice|zest)\b.*\bof\s+(?:an?|\d+)?/i, '')
    .split(/\b(?:plus|for|to|from|at)\b/i)[0];
  for (const name of eitherOf(core ?? '')) {
    const food = findByName(wordsOf(name));
    if (food) return food;
  }
  return undefined;
}

/** "Olive or vegetable oil" is olive oil, and "pancetta or bacon" pancetta. What is said after a comma tells only how. */
function eitherOf(text: string): string[] {
  const choices = text.split(/\bor\b/i).map(nameIn);
  return choices.flatMap((choice, place) => {
    const [, ...kind] = choices[place + 1]?.split(' ') ?? [];
    return kind.length > 0 ? [`${choice} ${kind.at(-1)}`, choice] : choice;
  });
}

/** Up to the first comma that comes after a name: "boneless, skinless chicken thighs, diced". */
function nameIn(text: string): string {
  const parts = text.split(',');
  const named = parts.findIndex((part) => wordsOf(part).some((word) => !ASIDES.has(word)));
  return parts
    .slice(0, Math.max(named, 0) + 1)
    .join(' ')
    .trim();
}

function findByName(words: readonly string[]): Food | undefined {
  // Tins of tomatoes hold tinned ones.
  const given = words.some((word) => word === 'tin' || word === 'can') ? [...words, 'tinned'] : words;
  // Rice pudding is no pudding rice.
  const isSaid = ({ words }: (typeof foodNames)[number]) => given.join(' ').includes(words.join(' '));
  const [best] = foodNames
    .filter(({ food, words }) => {
      if (!words.every((word) => given.includes(word))) return false;
      const counted = new Set(food.portions.flatMap(({ name }) => wordsOf(name)));
      return given.every((word) => words.includes(word) || ASIDES.has(word) || counted.has(word));
    })
    .sort(
      (one, other) => other.words.length - one.words.length || Number(isSaid(other)) - Number(isSaid(one)),
    );
  return best?.food;
}

/** A vegetable curry is no prawn curry, and a bean stew no pork stew. */
const MORE_THAN_VEGETABLES: readonly AvoidedContent[] = ['egg', 'fish', 'meat', 'nuts', 'shellfish'];
const isMoreThanVegetables = (contents: readonly AvoidedContent[] = []) =>
  contents.some((content) => MORE_THAN_VEGETABLES.includes(content));

/** "Margherita pizza" is a pizza. For what members tell of a meal, where its kind says enough. */
export function findDish(text: string): Food | undefined {
  const words = wordsOf(text);
  const named = words.slice(0, -2).flatMap((word) => findIngredient(word)?.holds ?? []);
  // A chicken pad thai is a pad thai, but the salmon of an avocado toast comes on top, and the chicken of a caesar salad.
  const isAllIn = ({ holds, mayHold }: Food) =>
    named.every((content) => holds.includes(content) || mayHold.includes(content));
  const isNamedAfterMore = words
    .slice(0, -1)
    .some((word) => isMoreThanVegetables(findIngredient(word)?.holds));
  const hidesIt = ({ holds, mayHold }: Food) =>
    isNamedAfterMore && !isMoreThanVegetables([...holds, ...mayHold]);
  return [2, 1]
    .map((count) => findIngredient(words.slice(-count).join(' ')))
    .find(
      (food, place) =>
        food?.kind.endsWith('dish') &&
        !food.name.endsWith('salad') &&
        !hidesIt(food) &&
        (place === 1 || isAllIn(food)),
    );
}

/** Neither a kiwi fruit nor a fruit muffin comes with a bowl of fruit. */
const SAYS_ONLY_HOW = /^fruit\s|\s(?:fruit|salad|bowl)s?$/i;
const MOST_WORDS = 6;

/** "Black bean quinoa salad" and "chicken pasta" name all that is in them. None where one of the words is no food. */
export function findWhatIsIn(text: string): string[] | undefined {
  const named = text.replace(/^an? /i, '');
  const words = named.split(' ');
  if (words.length > MOST_WORDS) return undefined;
  return splitIntoFoods(named.replace(SAYS_ONLY_HOW, '').split(' ')) ?? splitIntoFoods(words);
}

function splitIntoFoods(words: readonly string[]): string[] | undefined {
  if (words.length === 0) return [];
  for (let end = words.length; end > 0; end -= 1) {
    const name = words.slice(0, end).join(' ');
    const others = findIngredient(name) && splitIntoFoods(words.slice(end));
    if (others) return [name, ...others];
  }
  return undefined;
}
