import type { Database } from '../kept/database.ts';

/** Failed sign-ins with one email address, no matter who tried. */
interface Failures {
  count: number;
  /** Time at which the failures are forgotten, in milliseconds. */
  until: number;
}

const MOST_FAILURES = 10;
const HELD_BACK_MS = 15 * 60 * 1000;

const failuresOf = new WeakMap<Database, Map<string, Failures>>();

/**
 * Blocks an email address for a while after too many wrong passwords. Correct passwords don't count, no
 * matter how many people sign in at once.
 */
export function guardSignIns(database: Database, now: Date) {
  const failures = failuresOf.get(database) ?? new Map<string, Failures>();
  failuresOf.set(database, failures);
  // The entries are sorted by `until`, because `noteFailure` always adds them at the end.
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
