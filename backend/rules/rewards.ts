import type { Currency, LedgerEntry, RewardCategory, RewardedFood } from '../data/ledger.ts';
import { addDays, dayOf } from './days.ts';

/** The level at which a meal begins to earn something for a category. */
export const UNLOCKS_AT_LEVEL: Record<RewardCategory, number> = {
  MEAL_LOGGED: 1,
  MEAL_SCORE: 1,
  FIBRE: 2,
  HIGH_QUALITY_FAT: 3,
  HEALTHY_PROTEIN: 4,
  UNIQUE_PLANT_COUNT: 5,
};

export const priceOfLevel = (level: number) => 50 * (level - 1);

export function balanceOf(entries: LedgerEntry[], currency: Currency): number {
  return entries.reduce((sum, entry) => (entry.currency === currency ? sum + entry.amount : sum), 0);
}

/** Everyone begins at level 1 and buys each next one. */
export function levelOf(entries: LedgerEntry[]): number {
  return Math.max(1, ...entries.map(({ reason }) => (reason.type === 'level' ? reason.level : 1)));
}

export function mealsOn(entries: LedgerEntry[], day: string, timeZone: string): number {
  const meals = entries.flatMap(({ reason, at }) =>
    reason.type === 'meal' && dayOf(at, timeZone) === day ? [reason.mealId] : [],
  );
  return new Set(meals).size;
}

/** The different plants in the meals from one day to another, both included. */
export function plantsBetween(
  entries: LedgerEntry[],
  from: string,
  to: string,
  timeZone: string,
): RewardedFood[] {
  const plants = new Map<string, RewardedFood>();
  for (const { reason, at } of entries) {
    if (reason.type !== 'meal' || reason.category !== 'UNIQUE_PLANT_COUNT') continue;
    const day = dayOf(at, timeZone);
    if (day >= from && day <= to) reason.foods?.forEach((food) => plants.set(food.id, food));
  }
  return [...plants.values()];
}

export interface Streak {
  /** Days with a meal, and days that were repaired. */
  hits: Set<string>;
  repaired: Set<string>;
  /** Up to today, or up to yesterday while today has no meal yet. */
  length: number;
  latestHit?: string;
  /** Yesterday, when a meal today can still save the streak: once in seven days. */
  repairable?: string;
}

export function streakOf(entries: LedgerEntry[], today: string, timeZone: string): Streak {
  const repaired = new Set(
    entries.flatMap(({ reason }) => (reason.type === 'streak-repair' ? [reason.day] : [])),
  );
  const logged = entries.flatMap(({ reason, at }) => (reason.type === 'meal' ? [dayOf(at, timeZone)] : []));
  const hits = new Set([...logged, ...repaired]);
  const runUntil = (day: string) => {
    let length = 0;
    while (hits.has(addDays(day, -length))) length += 1;
    return length;
  };

  const yesterday = addDays(today, -1);
  const repairedLately = [...repaired].some((day) => day > addDays(today, -7));
  const isBroken = !hits.has(yesterday) && hits.has(addDays(yesterday, -1));
  return {
    hits,
    repaired,
    length: runUntil(hits.has(today) ? today : yesterday),
    latestHit: [...hits].sort().at(-1),
    repairable: isBroken && !repairedLately ? yesterday : undefined,
  };
}
