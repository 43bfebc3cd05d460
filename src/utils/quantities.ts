/** Rounds halves up: with 0 places, 2.5 gives 3 and -2.5 gives -2. */
export function roundToDecimalPlaces(value: number, places: number): number {
  const factor = 10 ** places;
  return Math.round(value * factor) / factor;
}

/** Returns the nearest multiple of `step`. */
export function roundToStep(value: number, step = 1): number {
  const stepsInOne = 1 / step;
  return Math.round(value * stepsInOne) / stepsInOne;
}

/**
 * Returns a whole number, or 0 without a score. Freemium uses the function in `~/shared/scores/score-range`,
 * which rounds to tens.
 */
export const getRoundedScore = (score?: number | null): number => Math.round(score ?? 0);

interface EatenQuantity {
  /** Total amount of all portions. */
  quantity: number;
  serves: number;
  servesEaten: number;
  decimalPlaces?: number;
}

export function CalculateQuantity({ quantity, serves, servesEaten, decimalPlaces }: EatenQuantity): number {
  const eaten = (quantity * servesEaten) / serves;
  return decimalPlaces === undefined ? eaten : roundToDecimalPlaces(eaten, decimalPlaces);
}

/** Reads the number at the start of a text: "12.50" gives 12.5. */
export const readNumber = (value: number | string): number =>
  typeof value === 'number' ? value : Number.parseFloat(value);

export const ShortedFloatNumber = (value: number | string, { decimalPlaces = 2 } = {}): number =>
  Number(readNumber(value).toFixed(decimalPlaces));

/** Formats a number with a decimal point and without thousands separators, whatever the phone's locale. */
export const FormatQuantityForBackend = (value: number): string =>
  String(ShortedFloatNumber(value, { decimalPlaces: 3 }));

export const convertNumberToHoursMinutes = (minutes: number): { hours: number; minutes: number } => ({
  hours: Math.floor(minutes / 60),
  minutes: minutes % 60,
});
