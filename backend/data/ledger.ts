import { collection } from './collection.ts';

export type Currency = 'BEAN' | 'AVOCADO';

export const REWARD_CATEGORIES = [
  'MEAL_LOGGED',
  'MEAL_SCORE',
  'FIBRE',
  'HIGH_QUALITY_FAT',
  'HEALTHY_PROTEIN',
  'UNIQUE_PLANT_COUNT',
] as const;
export type RewardCategory = (typeof REWARD_CATEGORIES)[number];

export interface RewardedFood {
  id: string;
  name: string;
  photos: { url: string }[];
}

/** One line of a member's account: what was earned or spent, and for what. Balances, levels and streaks are sums. */
export interface LedgerEntry {
  id: string;
  username: string;
  at: string;
  currency: Currency;
  /** Less than 0 when it was spent. */
  amount: number;
  reason:
    | { type: 'meal'; mealId: string; category: RewardCategory; foods?: RewardedFood[] }
    | { type: 'level'; level: number }
    | { type: 'streak' }
    | { type: 'streak-repair'; day: string }
    | { type: 'learning'; contentId: string };
}

export const ledger = collection<LedgerEntry>('ledger_entry', ['username']);
