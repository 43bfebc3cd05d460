import { Unit } from '~/domain/meal/unit';

export interface Amount {
  quantity: number;
  unit?: Unit;
  /** The text without it. */
  rest: string;
}

const FRACTIONS: Record<string, string> = {
  '½': '1/2',
  '¼': '1/4',
  '¾': '3/4',
  '⅓': '1/3',
  '⅔': '2/3',
  '⅛': '1/8',
  '⅜': '3/8',
  '⅝': '5/8',
  '⅞': '7/8',
  '⅕': '1/5',
};

const WORDS = new Map(
  Object.entries({
    a: 1,
    an: 1,
    one: 1,
    two: 2,
    three: 3,
    four: 4,
    five: 5,
    six: 6,
    seven: 7,
    eight: 8,
    nine: 9,
    ten: 10,
    twelve: 12,
  }),
);

/** What each name of a unit stands for, and how many of it. */
const UNITS: readonly (readonly [names: string, unit: Unit, size: number])[] = [
  ['g gr gram grams', Unit.grams, 1],
  ['kg kilo kilos kilogram kilograms', Unit.grams, 1000],
  ['ml millilitre millilitres milliliter milliliters', Unit.millilitres, 1],
  ['cl', Unit.millilitres, 10],
  ['dl', Unit.millilitres, 100],
  ['l litre litres liter liters', Unit.millilitres, 1000],
  ['floz', Unit.fluidOunces, 1],
  ['oz ounce ounces', Unit.ounces, 1],
  ['lb lbs pound pounds', Unit.ounces, 16],
  ['pint pints', Unit.pints, 1],
  ['qt qts quart quarts', Unit.pints, 2],
  ['cup cups', Unit.usCups, 1],
  ['tsp tsps teaspoon teaspoons', Unit.usTeaspoon, 1],
  ['tbsp tbsps tbs tblsp tablespoon tablespoons', Unit.usTablespoon, 1],
];

const AMERICAN: Partial<Record<Unit, Unit>> = {
  [Unit.pints]: Unit.usPints,
  [Unit.fluidOunces]: Unit.usFluidOunces,
};

/** What a member of that country means: an American pint is a fifth smaller. */
export const unitMeantIn = <Read extends Unit | null | undefined>(country: string | undefined, unit: Read) =>
  (country === 'US' && unit && AMERICAN[unit]) || unit;

const unitsByName = new Map(
  UNITS.flatMap(([names, unit, size]) => names.split(' ').map((name) => [name, { unit, size }] as const)),
);

const NUMBER = String.raw`\d+\s+\d+/\d+|\d+/\d+|\d+(?:[.,]\d+)?`;
const LEADING = new RegExp(`^(${NUMBER}|[a-z]+)(?:\\s*(?:-|–|to)\\s*(${NUMBER}))?(?![\\d/%])\\s*`, 'i');
const UNIT = /^-?([a-z]+)\b\.?\s*(?:of\b)?\s*/i;
/** "butter, 50 g", "Milk: 250 ml" or "rice (200 g)". */
const TRAILING = new RegExp(
  `^(\\D+?)[\\s:,–(-]+((?:${NUMBER})\\s*(?:${[...unitsByName.keys()].join('|')}))\\)?$`,
  'i',
);

/** The same amount once more, as in "500g/1lb 2oz". */
const SAID_AGAIN = new RegExp(
  `^/\\s*(?:${NUMBER})\\s*(?:fl\\s*)?(?:${[...unitsByName.keys()].join('|')})\\b(?:\\s*\\d+\\s*oz\\b)?\\s*`,
  'i',
);

/** Of "1lb 2oz". */
const MORE_OUNCES = /^(\d+)\s*(?:oz|ounces?)\b\s*(?:of\b)?\s*/i;

const readNumber = (text: string): number =>
  text
    .split(/\s+/)
    .map((part) => {
      const [over = '', under = '1'] = part.replace(',', '.').split('/');
      return Number(over) / Number(under);
    })
    .reduce((sum, part) => sum + part, 0);

/** Ways of writing an amount, each with the one that is read. */
const REWRITTEN: readonly (readonly [RegExp, string])[] = [
  [/^(?:~|(?:about|approx(?:imately)?|around|roughly|ca?|up to)\b\.?)\s*(?=\d)/i, ''],
  [/^a couple of\b/i, '2'],
  [/^(?:an? |one )?quarter of (?:an? |the )?/i, '1/4 '],
  [/^(?:a |one )?third of (?:an? |the )?/i, '1/3 '],
  [/^(?:a |1 )?dozen\b/i, '12'],
  // "Three bean chilli" is one.
  [/^\w+[ -](?=bean (?:chill?i|soup|stew)\b)/i, ''],
  // "1 package cream cheese (8 oz)" is "1 (8 oz) package cream cheese".
  [
    /^(\d+|an?) ((?:bag|box|can|jar|pack|package|packet|tin)(?:e?s)?) ([^(,]+?) \((\d[\d.]*[ -]?(?:g|ml|oz|ounces?))\.?(?: each)?\)/i,
    '$1 ($4) $2 $3',
  ],
  [/\bfl(?:uid|\.)?\s*(?:oz|ounces?)\b/gi, 'floz'],
  [/\b(?:heaped|heaping|level|rounded|scant|generous) (?=tsp|tbsp|teasp|tablesp)/i, ''],
  // "2cm piece of ginger", "thumb-sized piece ginger"
  [
    /^(?:an? )?(?:[\d.,/½¼¾]+\s*-?(?:cm|in|inch(?:es)?)\b\W*|thumb[\w-]*\s)(?=piece|knob|chunk|stick|stalk)/i,
    '1 ',
  ],
  // "Juice of 1 lemon"
  [
    /^(?:the )?(?:(?:finely )?grated )?(?:juice|zest)(?: (?:and|&) (?:juice|zest))? of (?=an?\b|half|\d|½)/i,
    '',
  ],
  // Americans write "1 T oil", "1 t salt" and "2 c. flour", and "1 and 1/2 cups".
  [/^(\d+)\s+and\s+(?=\d\/\d)/i, '$1 '],
  [/^([\d\s./½¼¾⅓⅔]+)T\b\.?/, '$1tbsp'],
  [/^([\d\s./½¼¾⅓⅔]+)t\b\.?/, '$1tsp'],
  [/^([\d\s./½¼¾⅓⅔]+)[cC]\b\.?/, '$1cup'],
  // "x2 eggs", "2 x eggs" and "eggs x 2" are two.
  [/^[x×]\s*(?=\d)/i, ''],
  [/^(\d+)\s*[x×]\s+(?=\D)/i, '$1 '],
  [/^(\D+?)\s+[x×]\s*(\d+)$/i, '$2 $1'],
  // "1,000 g" is a kilo, "0,125 l" an eighth of a litre, and "1-1/2 cups" one and a half.
  [/(?<![\d.,])([1-9]\d{0,2}),(\d{3})(?![\d.,])/g, '$1$2'],
  [/⁄/g, '/'],
  [/(?<![\d/])(\d+)-(\d+\/\d)/g, '$1 $2'],
];

/** How much a line of a recipe asks for: "1½ kg", "2-3", "half a" or "2 x 400 g". Nothing for "olive oil". */
export function readAmount(line: string): Amount | undefined {
  const plain = REWRITTEN.reduce((text, [written, read]) => text.replace(written, read), line)
    .replace(/\s*([½¼¾⅓⅔⅛⅜⅝⅞⅕])/g, (_, sign: string) => ` ${FRACTIONS[sign]}`)
    .trim()
    .replace(TRAILING, '$2 $1');
  const half = /^half\s+(?:an?\s+)?(.+)$/i.exec(plain);
  if (half?.[1]) return { quantity: 0.5, rest: half[1] };

  const [matched, first = '', last] = LEADING.exec(plain) ?? [];
  const quantity = /^\d/.test(first) ? readNumber(first) : WORDS.get(first.toLowerCase());
  if (!matched || !quantity) return undefined;
  // Between two and three: two and a half.
  const amount = last ? (quantity + readNumber(last)) / 2 : quantity;
  const rest = plain.slice(matched.length);

  // "2 x 400 g tins", "1 (400 g) tin" and "two 14-ounce cans" hold so many of what is said next.
  const pack = /^(?:[x×]\s*|\(|(?=\d))(.+)$/i.exec(rest)?.[1];
  const inPack = pack && readAmount(pack.replace(')', ''));
  if (inPack) return { ...inPack, quantity: amount * inPack.quantity };

  const [named = '', name = ''] = UNIT.exec(rest) ?? [];
  const measure = unitsByName.get(name.toLowerCase());
  if (!measure) return { quantity: amount, rest };
  const afterUnit = rest.slice(named.length).replace(SAID_AGAIN, '');
  const [more = '', ounces = 0] = (measure.size === 16 && MORE_OUNCES.exec(afterUnit)) || [];
  return {
    quantity: amount * measure.size + Number(ounces),
    unit: measure.unit,
    rest: afterUnit.slice(more.length),
  };
}
