import type { MealRewardCategory } from '~/domain/meal/meal-reward';

import type { Currency, LedgerEntry } from '../data/ledger.ts';

/** The level from which a meal earns something for a category. */
export const UNLOCKS_AT_LEVEL: Record<MealRewardCategory, number> = {
  MEAL_LOGGED: 1,
  MEAL_SCORE: 1,
  FIBRE: 2,
  HIGH_QUALITY_FAT: 3,
  HEALTHY_PROTEIN: 4,
  UNIQUE_PLANT_COUNT: 5,
};

export const rewardCategories = Object.keys(UNLOCKS_AT_LEVEL) as MealRewardCategory[];

export const unlockedAt = (level: number): MealRewardCategory[] =>
  rewardCategories.filter((category) => UNLOCKS_AT_LEVEL[category] === level);

export const priceOfLevel = (level: number): number => 50 * (level - 1);

export function balanceOf(entries: readonly LedgerEntry[], currency: Currency): number {
  return entries.reduce((sum, entry) => (entry.currency === currency ? sum + entry.amount : sum), 0);
}

/** Everyone begins at level 1 and buys each next one. */
export function levelOf(entries: readonly LedgerEntry[]): number {
  return Math.max(1, ...entries.map(({ reason }) => (reason.type === 'level' ? reason.level : 1)));
}

/** What the member had before and after they bought the level, if they have. */
export function purchaseOf(entries: readonly LedgerEntry[], level: number) {
  const place = entries.findIndex(({ reason }) => reason.type === 'level' && reason.level === level);
  if (place < 0) return undefined;
  return {
    before: balanceOf(entries.slice(0, place), 'BEAN'),
    after: balanceOf(entries.slice(0, place + 1), 'BEAN'),
  };
}
