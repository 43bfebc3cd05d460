import type { Database } from './database.ts';
import { settings } from './settings.ts';

export interface Clock {
  /** The time that members live in: tests and the developer's page may move it. */
  now(): Date;
  /** Never later than the true time: nobody is signed out because the clock was moved on. */
  earliest(): Date;
  /** From now on it goes on from there; without a time it is the true one again. */
  moveTo(time?: Date): void;
}

export function createClock(database: Database, trueTime: () => number): Clock {
  const stored = () => settings(database).get('clock-offset');
  let offset = Number(stored()?.value ?? 0);
  return {
    now: () => new Date(trueTime() + offset),
    earliest: () => new Date(trueTime() + Math.min(offset, 0)),
    moveTo(time) {
      offset = time ? time.getTime() - trueTime() : 0;
      settings(database).save({ id: 'clock-offset', value: String(offset) });
    },
  };
}
