import { roundToStep } from '~/utils/quantities';

// British words and spellings, with the American ones that replace them. The tables are written in British
// English.
const AMERICAN: readonly [RegExp, string][] = [
  [/\b(colo|favo|flavo|harbo|neighbo|savo)ur/gi, '$1r'],
  [/\b(cent|fib|(?:milli)?lit)re(s?)\b/gi, '$1er$2'],
  [/\b(program)me(s?)\b/gi, '$1$2'],
  [/\b(y)oghurt/gi, '$1ogurt'],
  [/\b(fuel|level|travel)l(ed|ing)\b/gi, '$1$2'],
  [/\b(appet|optim|personal)is(ers?|e[ds]?|ing)\b/gi, '$1iz$2'],

  [/\bmetres\b/gi, 'meters'],
  [/\b(m)ould/gi, '$1old'],
  [/\bplaster(s?)\b/gi, 'bandage$1'],
  [/\bwashing-up\b/gi, 'dishes'],
  [/\bworking day\b/gi, 'business day'],
  [/\bpoo\b/gi, 'poop'],
  [/\bsharps bin\b/gi, 'sharps container'],
  // "Wheat biscuits" are a breakfast cereal.
  [/(?<!wheat )\bbiscuit/gi, 'cookie'],
  [/\bsoya mince\b/gi, 'soy crumbles'],
  [/\bbeef mince\b/gi, 'ground beef'],
  [/\blamb mince\b/gi, 'ground lamb'],
  [/\bturkey mince\b/gi, 'ground turkey'],
  // Mince pies are made of fruit.
  [/\bmince\b(?! pie)/gi, 'ground meat'],

  [/\baubergine/gi, 'eggplant'],
  [/\bbeetroot/gi, 'beet'],
  [/\bbicarbonate of soda\b/gi, 'baking soda'],
  [/\bbroad bean/gi, 'fava bean'],
  [/\bchilli/gi, 'chili'],
  [/(?<!apple )\bcider\b(?! vinegar)/gi, 'hard cider'],
  [/\bcornflour\b/gi, 'cornstarch'],
  [/\bcourgettes?\b/gi, 'zucchini'],
  [/\bdesiccated coconut\b/gi, 'shredded coconut'],
  [/\bgherkin/gi, 'pickle'],
  [/\bjelly\b/gi, 'gelatin dessert'],
  [/\blasagne\b/gi, 'lasagna'],
  [/\blinseed/gi, 'flaxseed'],
  [/\bmangetout\b/gi, 'snow peas'],
  [/\bpak choi\b/gi, 'bok choy'],
  [/\bplain flour\b/gi, 'all-purpose flour'],
  [/\bporridge oats\b/gi, 'rolled oats'],
  [/\bporridge\b/gi, 'oatmeal'],
  [/\bprawns?\b/gi, 'shrimp'],
  [/\brapeseed\b/gi, 'canola'],
  [/\brocket\b/gi, 'arugula'],
  [/\bspring onion/gi, 'scallion'],
  [/\bswede\b/gi, 'rutabaga'],
  [/\bsweetcorn\b/gi, 'corn'],
  [/\btomato purée/gi, 'tomato paste'],
  [/\bwholegrain\b/gi, 'whole-grain'],
  [/\bwhole(?:meal|wheat)\b/gi, 'whole wheat'],
  [/\b(soy)a\b/gi, '$1'],
  [/\btin(?:(ned)|(s?))\b/gi, 'can$1$2'],
  [/\bdouble cream\b/gi, 'heavy cream'],
  [/\bhalf cream\b/gi, 'half-and-half'],
  [/\bsingle cream\b/gi, 'light cream'],
  [/\bsoured cream\b/gi, 'sour cream'],
  [/\bsemi-skimmed\b/gi, 'reduced-fat'],
  [/\bskimmed\b/gi, 'skim'],
  // "Tortilla chips" and "fish and chips" have the same name in both countries.
  [/(?<![\w-] ?)chips\b(?! )/gi, 'fries'],
  [/\bcrisps\b/gi, 'chips'],
];

/** Matches the place before a food's name that isn't part of a longer one, as "chips" is in "tortilla chips". */
const ALONE = String.raw`(?<=^|[^\w ] ?|\b(?:and|with|of|some|had|\d+) )`;

/** Matches "chips", but not in "tortilla chips" or "fish and chips". */
const CHIPS_ALONE = new RegExp(String.raw`(?<!\bfish (?:and|&|n) )${ALONE}chips\b`, 'gi');

/** Matches "jelly", but not in "mint jelly" or "jelly beans". */
const JELLY_ALONE = new RegExp(
  String.raw`${ALONE}jelly\b(?! (?:babies|beans|donut|doughnut|rolls?)\b)`,
  'gi',
);

/** Replaces "chips" with "crisps" and "jelly" with "jam", because that is what Americans mean by them. */
export const fromAmericanWords = (text: string) =>
  text
    .replace(CHIPS_ALONE, (word) => beginAs(word, 'crisps'))
    .replace(JELLY_ALONE, (word) => beginAs(word, 'jam'));

/** Matches the temperature of an oven, such as "180 °C". */
const CELSIUS = /\b(\d{3}) °C/g;
export const BRITISH = new RegExp(
  [CELSIUS, ...AMERICAN.map(([british]) => british)].map(({ source }) => source).join('|'),
  'i',
);

export const toAmericanWords = (text: string) =>
  BRITISH.test(text)
    ? AMERICAN.reduce(
        (all, [british, american]) =>
          all.replace(british, (word) => beginAs(word, word.replace(british, american))),
        text.replace(CELSIUS, (_, degrees: string) => `${toFahrenheit(Number(degrees))} °F`),
      )
    : text;

/** Rounds to steps of 25 degrees, as on American ovens. */
const toFahrenheit = (celsius: number) => roundToStep(celsius * 1.8 + 32, 25);

const beginAs = (model: string, word: string) =>
  /^[A-Z]/.test(model) ? word.charAt(0).toUpperCase() + word.slice(1) : word;

/**
 * Matches texts with a space, and single capitalised words. Other texts may be ids or addresses, which must
 * not change.
 */
const TEXT = / |^[A-Z][a-z]+$/;

export const toAmerican = (text: string) => (TEXT.test(text) ? toAmericanWords(text) : text);
