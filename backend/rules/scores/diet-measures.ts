import { mealContainsPlenta } from '~/domain/meal/plenta';
import { findBand, toShownValue } from '~/domain/scores/bands';

import { measureTypes, type MeasureType } from '../../tables/diet-measures.ts';
import { daysBetween } from '../days.ts';
import { nutrientsOf, totalOf, type EatenFood } from './eaten-foods.ts';
import { hasPoorFat } from './food-factors.ts';
import type { Meal } from './meal.ts';
import { chosenFoodsOf, hourOfMeal } from './meal-days.ts';
import { plantOf, plantsIn } from './meal-score.ts';

export type BandType = 'BAD' | 'POOR' | 'GOOD' | 'EXCELLENT';
export type Band = readonly [start: number, end: number, type: BandType];

const KILOCALORIES_IN_FAT = 9;
const ULTRA_PROCESSED = 3;

const LEAST_KILOCALORIES = 10;

/** False for drinks with next to no calories, such as water or black coffee. They don't begin an eating window either. */
function countsForDiet(meal: Meal): boolean {
  const eaten = chosenFoodsOf([meal]);
  const isDrunk = eaten.every(({ food }) => food.portions[0]?.unit === 'ml');
  return !isDrunk || totalOf(eaten).calories >= LEAST_KILOCALORIES;
}

/** Returns the share of all calories that `energyOf` counts, from 0 to 1. */
function shareOfEnergy(eaten: readonly EatenFood[], energyOf: (one: EatenFood) => number): number {
  const all = totalOf(eaten).calories;
  return all === 0 ? 0 : eaten.reduce((sum, one) => sum + energyOf(one), 0) / all;
}

const processedEnergyOf = (one: EatenFood) =>
  one.food.processing >= ULTRA_PROCESSED ? nutrientsOf(one).calories : 0;
const poorFatEnergyOf = (one: EatenFood) =>
  hasPoorFat(one.food) ? KILOCALORIES_IN_FAT * nutrientsOf(one).fat : 0;

interface Measure {
  unit: 'GRAMS' | 'QUANTITY' | 'PERCENTAGE' | 'HOURS';
  /** In `unit`. Percentages are from 0 to 100. */
  bands: readonly Band[];
  /** `undefined` if the day's meals aren't enough to measure it. */
  ofDay: (meals: readonly Meal[]) => number | undefined;
  /** Default: the average of the days. */
  ofPeriod?: (meals: readonly Meal[]) => number;
  /** Only for shares of all calories: the kilocalories of a food that count. */
  energyOf?: (one: EatenFood) => number;
}

const shareMeasure = (energyOf: (one: EatenFood) => number, bands: Measure['bands']): Measure => {
  const share = (meals: readonly Meal[]) => shareOfEnergy(chosenFoodsOf(meals), energyOf);
  return { unit: 'PERCENTAGE', bands, ofDay: share, ofPeriod: share, energyOf };
};

const countPlants = (meals: readonly Meal[]) => plantsIn(chosenFoodsOf(meals)).length;

const MEASURES: Record<MeasureType, Measure> = {
  FIBRE: {
    unit: 'GRAMS',
    bands: [
      [0, 12, 'BAD'],
      [12, 20, 'POOR'],
      [20, 30, 'GOOD'],
      [30, 60, 'EXCELLENT'],
    ],
    ofDay: (meals) => totalOf(chosenFoodsOf(meals)).fibre,
  },
  PLANT: {
    unit: 'QUANTITY',
    bands: [
      [0, 10, 'BAD'],
      [10, 20, 'POOR'],
      [20, 30, 'GOOD'],
      [30, 60, 'EXCELLENT'],
    ],
    ofDay: countPlants,
    ofPeriod: countPlants,
  },
  UPF: shareMeasure(processedEnergyOf, [
    [0, 15, 'EXCELLENT'],
    [15, 30, 'GOOD'],
    [30, 50, 'POOR'],
    [50, 100, 'BAD'],
  ]),
  LOWER_QUALITY_FAT: shareMeasure(poorFatEnergyOf, [
    [0, 10, 'EXCELLENT'],
    [10, 20, 'GOOD'],
    [20, 30, 'POOR'],
    [30, 100, 'BAD'],
  ]),
  PROTEIN: {
    unit: 'GRAMS',
    bands: [
      [0, 30, 'BAD'],
      [30, 45, 'POOR'],
      [45, 60, 'GOOD'],
      [60, 120, 'EXCELLENT'],
      [120, 200, 'GOOD'],
    ],
    ofDay: (meals) => totalOf(chosenFoodsOf(meals)).protein,
  },
  EATING_WINDOW: {
    unit: 'HOURS',
    bands: [
      [0, 6, 'POOR'],
      [6, 8, 'GOOD'],
      [8, 12, 'EXCELLENT'],
      [12, 14, 'GOOD'],
      [14, 16, 'POOR'],
      [16, 24, 'BAD'],
    ],
    // A single meal has no eating window. It would make the average too short.
    ofDay: (meals) => eatingWindowOf(meals).hours || undefined,
  },
};

/** If the first meal is before this hour, it can be a late one: the eating window may then go on after midnight. */
const NIGHT_ENDS = 3;

/** Returns when the day's eating window begins and ends, and its length in hours. It can end after midnight. */
function eatingWindowOf(meals: readonly Meal[]) {
  const hours = meals.map(hourOfMeal).sort((one, other) => one - other);
  const windows = hours.map((lastHour, place) => {
    const next = hours[place + 1] ?? hours[0]! + 24;
    return { firstHour: next % 24, lastHour, hours: 24 - (next - lastHour) };
  });
  const fromMidnight = windows.at(-1)!;
  if (hours[0]! >= NIGHT_ENDS) return fromMidnight;
  return windows.reduce((shortest, one) => (one.hours < shortest.hours ? one : shortest));
}

/** Returns for each day how many different plants the member has eaten since the first day. */
function countPlantsUpTo(byDay: ReadonlyMap<string, readonly Meal[]>): Map<string, number> {
  const found = new Set<string>();
  return new Map(
    [...byDay.keys()].sort().map((day) => {
      for (const plant of plantsIn(chosenFoodsOf(byDay.get(day)!))) found.add(plantOf(plant));
      return [day, found.size];
    }),
  );
}

function bandTypeOf({ unit, bands }: Measure, value: number): BandType | undefined {
  const found = findBand(
    toShownValue(unit, value),
    bands.map(([start, end, type]) => ({ start, end, type })),
  );
  return found?.type ?? bands.at(-1)?.[2];
}

/**
 * Whether the value is beyond the best band, such as an eating window that is too short. The usual advice would make it
 * worse.
 */
function isPastBest({ unit, bands }: Measure, value: number): boolean {
  const isMoreBetter = bands[0]?.[2] === 'BAD';
  const [start = 0] = bands.find(([, , type]) => type === 'EXCELLENT') ?? [];
  return toShownValue(unit, value) > start === isMoreBetter;
}

/** Returns the band for the dish's share of calories from ultra-processed foods or lower-quality fat. */
export const gradeDish = (type: 'UPF' | 'LOWER_QUALITY_FAT', eaten: readonly EatenFood[]) => {
  const energyOf = type === 'UPF' ? processedEnergyOf : poorFatEnergyOf;
  return bandTypeOf(MEASURES[type], shareOfEnergy(eaten, energyOf));
};

export interface MeasuredDiet {
  type: MeasureType;
  unit: Measure['unit'];
  bands: Measure['bands'];
  value: number;
  band?: BandType;
  isPastBest: boolean;
  days: { day: string; value: number; band?: BandType; firstHour?: number; lastHour?: number }[];
  /**
   * For shares of all calories: the foods that count, with their percentage of all calories, the largest
   * first.
   */
  sources: { foodId: string; percent: number }[];
}

/**
 * Measures the diet between two days, as far as there are meals. Days without meals don't count. Averages
 * also leave out `dayUnderWay`: after breakfast, they would say that the member eats too little.
 */
export function measureDiet(
  logged: readonly Meal[],
  from: string,
  to: string,
  dayUnderWay?: string,
): MeasuredDiet[] {
  const meals = logged.filter(countsForDiet);
  if (meals.length === 0) return [];
  const byDay = Map.groupBy(meals, ({ day }) => day);
  const plantsUpTo = countPlantsUpTo(byDay);
  const eaten = chosenFoodsOf(meals);
  return measureTypes.flatMap((type) => {
    const measure = MEASURES[type];
    const ofDays = [...byDay].flatMap(([day, ofDay]) =>
      day === dayUnderWay ? [] : (measure.ofDay(ofDay) ?? []),
    );
    const value = measure.ofPeriod?.(meals) ?? averageOf(ofDays);
    if (value === undefined) return [];
    const days = daysBetween(from, to).map((day) => {
      const mealsOfDay = byDay.get(day) ?? [];
      const ofDay = mealsOfDay.length > 0 ? measure.ofDay(mealsOfDay) : undefined;
      if (ofDay === undefined) return { day, value: 0 };
      const isJudged = day !== dayUnderWay || measure.ofPeriod !== undefined;
      const judged = type === 'PLANT' ? plantsUpTo.get(day)! : ofDay;
      const band = isJudged ? bandTypeOf(measure, judged) : undefined;
      if (type !== 'EATING_WINDOW') return { day, value: ofDay, band };
      const { firstHour, lastHour } = eatingWindowOf(mealsOfDay);
      return { day, value: ofDay, band, firstHour, lastHour };
    });
    const { unit, bands } = measure;
    const band = bandTypeOf(measure, value);
    // Plants are counted over the whole period. Before its last day, a low number only means that there is
    // time left.
    const isTooEarly = type === 'PLANT' && dayUnderWay !== undefined && dayUnderWay < to;
    if (isTooEarly && (band === 'BAD' || band === 'POOR')) return [];
    return {
      type,
      unit,
      bands,
      value,
      band,
      isPastBest: band !== 'EXCELLENT' && isPastBest(measure, value),
      days,
      sources: sourcesOf(measure, eaten),
    };
  });
}

const averageOf = (values: readonly number[]): number | undefined =>
  values.length > 0 ? values.reduce((sum, value) => sum + value, 0) / values.length : undefined;

function sourcesOf({ energyOf }: Measure, eaten: readonly EatenFood[]): MeasuredDiet['sources'] {
  if (!energyOf) return [];
  const all = totalOf(eaten).calories || 1;
  const energies = new Map<string, number>();
  for (const one of eaten) energies.set(one.food.id, (energies.get(one.food.id) ?? 0) + energyOf(one));
  return [...energies]
    .filter(([, energy]) => energy > 0)
    .sort(([, one], [, other]) => other - one)
    .map(([foodId, energy]) => ({ foodId, percent: (100 * energy) / all }));
}

export const countPlentaDays = (meals: readonly Meal[]): number =>
  new Set(meals.filter(mealContainsPlenta).map(({ day }) => day)).size;
