import { addDays, dayOf, isTimeZone, offsetOf } from '../rules/days.ts';
import { collection } from './collection.ts';
import type { Database } from './database.ts';
import type { Own } from './own.ts';

/** Where members are: their days begin and end there. */
const places = collection<{ id: string; username: string; timeZone: string; toldAt: number }>('member_place');

const HOUR_MS = 3600 * 1000;
/** For borders that are crossed on foot, and clocks that were set wrongly. */
const SPARE_MS = 3 * HOUR_MS;

export const timeZoneOfMember = (database: Database, username: string): string =>
  places(database).get(username)?.timeZone ?? 'UTC';

/** Where the member is, now that their own phone or that of staff has told its time zone. */
export const hearTimeZone = ({ database, clock, member, isActedFor }: Own, told: string): string =>
  isActedFor ? timeZoneOfMember(database, member.id) : arriveIn(database, member.id, told, clock.now());

/**
 * Notes the time zone that the member’s phone tells, and gives the one that they are in. Nobody travels faster than the
 * sun: whoever names three continents within a minute is still on the first, and has lived one day.
 */
export function arriveIn(database: Database, username: string, told: string, now: Date): string {
  const last = places(database).get(username);
  const time = now.getTime();
  // Nothing is known of the way after the clock was turned back.
  const since = last && last.toldAt <= time + SPARE_MS ? time - last.toldAt : Infinity;
  const isThere = last?.timeZone === told;
  if (!isTimeZone(told) || (isThere && since < HOUR_MS)) return last?.timeZone ?? 'UTC';
  const way = last ? wayBetween(offsetOf(time, told), offsetOf(time, last.timeZone)) : 0;
  if (last && way > since + SPARE_MS) return last.timeZone;
  // What was spared on this way is gone for the next: many short ones are no quicker than a long one.
  places(database).save({ id: username, username, timeZone: told, toldAt: time + Math.max(way - since, 0) });
  return told;
}

/** Over the date line where that is shorter: from Honolulu to Auckland it is one hour, and not 23. */
function wayBetween(offset: number, other: number): number {
  const apart = Math.abs(offset - other);
  return Math.min(apart, Math.abs(24 * HOUR_MS - apart));
}

/** The day that it is for the member. */
export const todayOf = ({ database, clock, member }: Own): string =>
  dayOf(clock.now(), timeZoneOfMember(database, member.id));

/** The latest day on which members have asked for what comes with a day, such as their results. */
const latestDays = collection<{ id: string; username: string; day: string }>('latest_day');

/** The same, but it never goes back: whoever flies west keeps what has come with a day that they begin again. */
export function latestDayOf(own: Own): string {
  const { database, member } = own;
  const today = todayOf(own);
  const latest = latestDays(database).get(member.id)?.day;
  if (latest === addDays(today, 1)) return latest;
  if (latest !== today) latestDays(database).save({ id: member.id, username: member.id, day: today });
  return today;
}
