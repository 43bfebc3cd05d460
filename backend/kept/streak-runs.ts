import { addDays, countDays } from '../rules/days.ts';
import { collection } from './collection.ts';
import type { Database } from './database.ts';

/** Days in a row that count for the member's streak. Runs never touch: two that would are one. */
interface Run {
  id: string;
  username: string;
  first: string;
  last: string;
  length: number;
}

const runs = collection<Run>('streak_run', [
  ['username', 'first'],
  ['username', 'length'],
]);

/** The run that the day belongs to, else the last one before it. */
const runUpTo = (database: Database, username: string, day: string): Run | undefined =>
  runs(database).all({ username }, { by: 'first', to: day, isNewestFirst: true, limit: 1 })[0];

const idOf = (username: string, first: string) => `${username}:${first}`;

function save(database: Database, username: string, first: string, last: string) {
  const length = countDays(first, last);
  if (length > 0) runs(database).save({ id: idOf(username, first), username, first, last, length });
}

/** Adds the day to the runs beside it. */
export function joinRuns(database: Database, username: string, day: string): void {
  const before = runUpTo(database, username, day);
  const after = runs(database).get(idOf(username, addDays(day, 1)));
  if (after) runs(database).remove({ id: after.id });
  const first = before?.last === addDays(day, -1) ? before.first : day;
  save(database, username, first, after?.last ?? day);
}

/** Takes the day out of its run. */
export function partRun(database: Database, username: string, day: string): void {
  const run = runUpTo(database, username, day);
  if (!run) return;
  runs(database).remove({ id: run.id });
  save(database, username, run.first, addDays(day, -1));
  save(database, username, addDays(day, 1), run.last);
}

/** How many days in a row end with this one. */
export function daysInARow(database: Database, username: string, day: string): number {
  const run = runUpTo(database, username, day);
  return run && run.last >= day ? countDays(run.first, day) : 0;
}

export const latestDay = (database: Database, username: string): string | undefined =>
  runs(database).all({ username }, { by: 'first', isNewestFirst: true, limit: 1 })[0]?.last;

export const longestRun = (database: Database, username: string): number =>
  runs(database).all({ username }, { by: 'length', isNewestFirst: true, limit: 1 })[0]?.length ?? 0;
