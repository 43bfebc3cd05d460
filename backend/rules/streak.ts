import { addDays } from './days.ts';

const DAYS_BETWEEN_REPAIRS = 7;

/** How one day of the streak is told to the app. */
export type DayStatus = 'HIT' | 'MISS' | 'AVAILABLE' | 'REPAIRED' | 'REPAIRABLE';

export interface Streak {
  today: string;
  /** The days with a meal. */
  logged: ReadonlySet<string>;
  /** Days without one that count all the same. */
  repaired: ReadonlySet<string>;
  /** Up to today, or up to yesterday while today has no meal yet. */
  length: number;
  longest: number;
  latestDay?: string;
  /** Yesterday, while a meal today can still save the streak that it broke. */
  repairable?: string;
}

export function streakOn(today: string, logged: ReadonlySet<string>, repaired: ReadonlySet<string>): Streak {
  const counts = (day: string) => logged.has(day) || repaired.has(day);
  const runUntil = (day: string) => {
    let length = 0;
    while (counts(addDays(day, -length))) length += 1;
    return length;
  };
  const lastDays = [...logged, ...repaired].filter((day) => !counts(addDays(day, 1)));

  const yesterday = addDays(today, -1);
  const isBroken = !counts(yesterday) && counts(addDays(yesterday, -1));
  const wasRepairedLately = [...repaired].some((day) => day > addDays(today, -DAYS_BETWEEN_REPAIRS));
  return {
    today,
    logged,
    repaired,
    length: runUntil(counts(today) ? today : yesterday),
    longest: Math.max(0, ...lastDays.map(runUntil)),
    latestDay: lastDays.sort().at(-1),
    repairable: isBroken && !wasRepairedLately ? yesterday : undefined,
  };
}

export function statusOf(day: string, { today, logged, repaired, repairable }: Streak): DayStatus {
  if (logged.has(day)) return 'HIT';
  if (repaired.has(day)) return 'REPAIRED';
  if (day === repairable) return 'REPAIRABLE';
  return day < today ? 'MISS' : 'AVAILABLE';
}
