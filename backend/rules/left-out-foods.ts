import { LEFT_OUT } from '../tables/food-words.ts';
import { AVOIDED_CONTENTS, type AvoidedContent, type Food } from '../tables/foods.ts';
import { foodCalled } from './food-names.ts';
import { foodNames } from './food-search.ts';
import { ONLY_DESCRIBES, wordsOf } from './words.ts';

/** Phrases such as "no nuts", "dairy-free" or "vegan". After "or" they don't count: "milk or a dairy-free one". */
export const LEAVES_OUT =
  /\b(?:vegan|vegetarian|veggie|plant[- ]based|(?:non|no|without|free[- ]from)[- ][a-z]+|[a-z]+[- ]free)\b(?<!\bor\b.*)/gi;

/** The phrases of a text that leave something out: "vegan, nut-free muesli" gives "vegan" and "nut-free". */
export const phrasesLeavingOut = (text: string): string[] =>
  text.replace(ONLY_DESCRIBES, ' ').match(LEAVES_OUT) ?? [];

/** Whether one of the food's names contains the phrase: another name of skimmed milk is "fat-free milk". */
export const isCalledSo = (phrase: string, food: Food): boolean =>
  foodNames.some(
    (named) => named.food === food && wordsOf(phrase).every((word) => named.words.includes(word)),
  );

const contentsLeftOut = new Map<string, readonly AvoidedContent[]>([
  ...foodNames
    .filter(({ food }) => food.kind === 'fish' || food.kind === 'nut')
    .map(({ food, words }) => [words.join(' '), food.holds] as const),
  ...AVOIDED_CONTENTS.map((content) => [wordsOf(content).join(), [content]] as const),
  ...Object.entries(LEFT_OUT).map(([word, contents]) => [wordsOf(word).join(), contents] as const),
]);

const SAYS_NOTHING = /\b(?:non?|without|minus|hold|free|from|the|based|or|any|please)\b/gi;

/**
 * Whether the food contains nothing that the phrase leaves out. False if that isn't known, as for "fat-free".
 */
export function comesWithout(said: string, { holds, mayHold, kind, name }: Food): boolean {
  return wordsOf(said.replace(SAYS_NOTHING, ' ')).every((word) => {
    const contents = contentsLeftOut.get(word);
    if (!contents && /free\b/i.test(said)) return false;
    const isMadeWithIt =
      kind.endsWith('dish') && foodCalled(word)?.holds.some((content) => holds.includes(content));
    const isSweetened = word === 'sugar' && kind === 'drink';
    return (
      !contents?.some((content) => holds.includes(content) || mayHold.includes(content)) &&
      !isMadeWithIt &&
      !isSweetened &&
      !wordsOf(name).includes(word)
    );
  });
}
