interface Band {
  start: number;
  end: number;
  type: string;
}

/** Percentages and grams are written without fractions, hours in minutes, and all are judged as they are written. */
export function toShownValue(unit: string, value: number): number {
  if (unit === 'GRAMS') return Math.round(value);
  // A plain product of 0.145 and 100 falls just short of the half.
  if (unit === 'PERCENTAGE') return Math.round(Number((value * 100).toFixed(6)));
  if (unit === 'HOURS') return Math.round(value * 60) / 60;
  return value;
}

/** The target reads "≤ 10" or "8-10": then 10 has reached it. Else the end of a band begins the next one. */
export const findBand = <Any extends Band>(value: number, bands: readonly Any[]): Any | undefined =>
  bands.find(
    ({ start, end, type }) => start <= value && (value < end || (value === end && type === 'EXCELLENT')),
  );
