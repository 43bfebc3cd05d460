interface Band {
  start: number;
  end: number;
}

/**
 * Rounds percentages and grams to whole numbers, as the app shows them. 0.145 as a percentage gives 15.
 * Ratings use the rounded value, too.
 */
export function toShownValue(unit: string, value: number): number {
  if (unit === 'GRAMS') return Math.round(value);
  // Without `toFixed`, 0.145 * 100 is slightly less than 14.5 and would be rounded down.
  if (unit === 'PERCENTAGE') return Math.round(Number((value * 100).toFixed(6)));
  // Eight hours, calculated from two times, may be slightly less than 8.
  return Number(value.toFixed(6));
}

/** Returns the band that contains the value. `start` belongs to the band, `end` to the next one. */
export const findBand = <Any extends Band>(value: number, bands: readonly Any[]): Any | undefined =>
  bands.find(({ start, end }) => start <= value && value < end);
