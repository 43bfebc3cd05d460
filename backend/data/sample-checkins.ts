import { sundayOf, suggestFor } from '../rules/checkins.ts';
import { addDays } from '../rules/days.ts';
import { checkinId, checkins } from './checkins.ts';
import type { Database } from './database.ts';
import { meals } from './meals.ts';

/** Lets the member have checked in last week, so that there is something to look back at. */
export function addSampleCheckin(database: Database, username: string, today: string): void {
  const week = addDays(sundayOf(today), -7);
  const suggested = suggestFor(meals(database).all({ username }), addDays(week, -7));
  checkins(database).save({
    id: checkinId(username, week),
    username,
    week,
    committedTo: suggested.slice(0, 2),
    done: suggested.slice(0, 1),
    targetScore: 70,
  });
}
