import type { Database } from '../kept/database.ts';

/** Wrong passwords for one address, whoever tries them. */
interface Failures {
  count: number;
  /** When they are forgotten, in milliseconds. */
  until: number;
}

const MOST_FAILURES = 10;
const HELD_BACK_MS = 15 * 60 * 1000;

const failuresOf = new WeakMap<Database, Map<string, Failures>>();

/** Holds back whoever guesses at passwords. Right ones never count, however many sign in at once. */
export function guardSignIns(database: Database, now: Date) {
  const failures = failuresOf.get(database) ?? new Map<string, Failures>();
  failuresOf.set(database, failures);
  // Oldest first.
  for (const [email, { until }] of failures) {
    if (until > now.getTime()) break;
    failures.delete(email);
  }
  return {
    isHeldBack: (email: string) => (failures.get(email)?.count ?? 0) >= MOST_FAILURES,
    noteFailure(email: string) {
      const count = (failures.get(email)?.count ?? 0) + 1;
      failures.delete(email);
      failures.set(email, { count, until: now.getTime() + HELD_BACK_MS });
    },
    forgive: (email: string) => failures.delete(email),
  };
}
