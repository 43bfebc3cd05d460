import { collection } from './collection.ts';

export type Currency = 'BEAN' | 'AVOCADO';

/** One line of a member's account: what was earned or spent, and for what. Balances and levels are sums of these. */
export interface LedgerEntry {
  id: string;
  username: string;
  at: string;
  currency: Currency;
  /** Less than 0 when it was spent. */
  amount: number;
  reason:
    | { type: 'meal'; mealId: string }
    | { type: 'streak'; day: string }
    /** Costs nothing, but there is only one in seven days. */
    | { type: 'streak-repair'; day: string }
    | { type: 'level'; level: number }
    | { type: 'learning'; contentId: string };
}

export const ledger = collection<LedgerEntry>('ledger_entry', ['username']);
