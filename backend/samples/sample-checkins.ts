import { checkinId, checkins } from '../kept/checkins.ts';
import type { Database } from '../kept/database.ts';
import { mealsEaten } from '../kept/diary.ts';
import { addDays } from '../rules/days.ts';
import { sundayOf, suggestFor } from '../rules/progress/checkins.ts';

/** Adds a check-in for last week, so that the member has something to look back at. */
export function addSampleCheckin(database: Database, username: string, today: string): void {
  const week = addDays(sundayOf(today), -7);
  const weekBefore = addDays(week, -7);
  const eaten = mealsEaten(database, username, weekBefore, addDays(week, -1));
  const suggested = suggestFor(eaten, weekBefore);
  checkins(database).save({
    id: checkinId(username, week),
    username,
    week,
    committedTo: suggested.slice(0, 2),
    done: suggested.slice(0, 1),
    targetScore: 70,
  });
}
