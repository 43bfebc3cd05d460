import { ShortedFloatNumber } from './quantities';

// Made once: making one costs more than all the numbers of a screen.
const localeFormat = new Intl.NumberFormat();

const FRACTIONS = [
  ['⅒', 0.1],
  ['⅛', 0.125],
  ['⅙', 1 / 6],
  ['⅕', 0.2],
  ['¼', 0.25],
  ['⅓', 1 / 3],
  ['⅜', 0.375],
  ['⅖', 0.4],
  ['½', 0.5],
  ['⅗', 0.6],
  ['⅔', 2 / 3],
  ['⅝', 0.625],
  ['¾', 0.75],
  ['⅘', 0.8],
  ['⅚', 5 / 6],
  ['⅞', 0.875],
] as const;

const CLOSE_ENOUGH = 0.05;

/** A number as the member writes it, with at most so many decimals. */
export function FormatQuantity(value: number, places: number): string {
  const rounded = ShortedFloatNumber(value, { decimalPlaces: places });
  return localeFormat.format(rounded === 0 ? 0 : rounded); // never "-0"
}

function findFractionSign(fraction: number): string | undefined {
  let found: string | undefined;
  let distance = CLOSE_ENOUGH;
  for (const [sign, size] of FRACTIONS) {
    const ownDistance = Math.abs(fraction - size);
    if (ownDistance < distance) {
      found = sign;
      distance = ownDistance;
    }
  }
  return found;
}

/** A number of portions, as cooks write it: 1.5 gives "1½". */
export function FormatServingQuantity(value: number): string {
  const sign = findFractionSign(Math.abs(value) % 1);
  if (!sign) return FormatQuantity(value, 2);
  const whole = FormatQuantity(Math.trunc(value), 0);
  return whole === '0' ? sign : whole + sign;
}

/** Grams of a nutrient; less than one gram is shown in milligrams. */
export const FormatMacroQuantity = (grams: number): string =>
  Math.abs(grams) < 1 ? `${FormatQuantity(grams * 1000, 0)}mg` : `${FormatQuantity(grams, 1)}g`;

/** A dash stands for what isn't known yet. */
export const getFormattedCaloryQuantity = (kilocalories: number | null | undefined): string =>
  `${typeof kilocalories === 'number' ? FormatQuantity(kilocalories, 0) : '–'} kCal`;
