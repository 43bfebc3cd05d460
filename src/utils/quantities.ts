/** A half goes up: 2.5 gives 3, -2.5 gives -2. */
export function roundToDecimalPlaces(value: number, places: number): number {
  const factor = 10 ** places;
  return Math.round(value * factor) / factor;
}

/** The nearest multiple of the step. */
export function roundToStep(value: number, step = 1): number {
  const stepsInOne = 1 / step;
  return Math.round(value * stepsInOne) / stepsInOne;
}

/** Whole numbers, 0 without a score. The free edition shows tens: `~/shared/scores/score-range`. */
export const getRoundedScore = (score?: number | null): number => Math.round(score ?? 0);

interface EatenQuantity {
  /** The amount in all portions together. */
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

/** Always with a point and without grouping, whatever the phone's locale. */
export const FormatQuantityForBackend = (value: number): string =>
  String(ShortedFloatNumber(value, { decimalPlaces: 3 }));

export const convertNumberToHoursMinutes = (minutes: number): { hours: number; minutes: number } => ({
  hours: Math.floor(minutes / 60),
  minutes: minutes % 60,
});
