interface Band {
  start: number;
  end: number;
}

/** Percentages and grams are written without fractions, and judged as they are written. */
export function toShownValue(unit: string, value: number): number {
  if (unit === 'GRAMS') return Math.round(value);
  // A plain product of 0.145 and 100 falls just short of the half.
  if (unit === 'PERCENTAGE') return Math.round(Number((value * 100).toFixed(6)));
  // Eight hours, reckoned from two times of a clock, may fall just short of eight.
  return Number(value.toFixed(6));
}

/** The end of a band begins the next one. */
export const findBand = <Any extends Band>(value: number, bands: readonly Any[]): Any | undefined =>
  bands.find(({ start, end }) => start <= value && value < end);
