import { collection } from './collection.ts';
import type { Database } from './database.ts';

export type Currency = 'BEAN' | 'AVOCADO';

/** One line of a member's account: what was earned or spent, and for what. */
export interface LedgerEntry {
  id: string;
  username: string;
  at: string;
  currency: Currency;
  /** Less than 0 when it was spent. */
  amount: number;
  reason: 'meal' | 'streak' | 'level' | 'learning';
  /** The meal, the day, the level or the chapter. */
  subject: string;
  /** What the member had afterwards. */
  balance: number;
}

export const ledger = collection<LedgerEntry>('ledger_entry', [
  ['username', 'currency'],
  ['username', 'reason'],
]);

const lastLine = (
  database: Database,
  where: Partial<Pick<LedgerEntry, 'username' | 'currency' | 'reason'>>,
) => ledger(database).all(where, { isNewestFirst: true, limit: 1 })[0];

export const balanceOf = (database: Database, username: string, currency: Currency): number =>
  lastLine(database, { username, currency })?.balance ?? 0;

/** Everyone begins at level 1 and buys each next one. */
export const levelOf = (database: Database, username: string): number =>
  Number(lastLine(database, { username, reason: 'level' })?.subject ?? 1);

type NewLine = Omit<LedgerEntry, 'id' | 'balance'>;

const idOf = ({ reason, subject, username }: Pick<NewLine, 'reason' | 'subject' | 'username'>) =>
  [reason, subject, username].join(':');

/** The line for a purchase or reward that was booked before. */
export const bookedLine = (
  database: Database,
  line: Pick<NewLine, 'reason' | 'subject' | 'username'>,
): LedgerEntry | undefined => ledger(database).get(idOf(line));

/** Adds the line, unless the same was booked before: nobody earns or pays twice for one thing. */
export function book(database: Database, line: NewLine): LedgerEntry {
  const balance = balanceOf(database, line.username, line.currency) + line.amount;
  return bookedLine(database, line) ?? ledger(database).save({ ...line, id: idOf(line), balance });
}
