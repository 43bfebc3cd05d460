import { ShortedFloatNumber } from './quantities';

// Created only once, because creating a formatter is slow.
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

/** Formats a number for the phone's locale, with at most `places` decimals. */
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

/** Formats a number of portions with a fraction sign: 1.5 gives "1½". */
export function FormatServingQuantity(value: number): string {
  const sign = findFractionSign(Math.abs(value) % 1);
  if (!sign) return FormatQuantity(value, 2);
  const whole = FormatQuantity(Math.trunc(value), 0);
  return whole === '0' ? sign : whole + sign;
}

/** Formats grams of a nutrient. Less than one gram is shown in milligrams: 0.25 gives "250mg". */
export const FormatMacroQuantity = (grams: number): string =>
  Math.abs(grams) < 1 ? `${FormatQuantity(grams * 1000, 0)}mg` : `${FormatQuantity(grams, 1)}g`;

/** Shows a dash if the value isn't known yet. */
export const getFormattedCaloryQuantity = (kilocalories: number | null | undefined): string =>
  `${typeof kilocalories === 'number' ? FormatQuantity(kilocalories, 0) : '–'} kCal`;
