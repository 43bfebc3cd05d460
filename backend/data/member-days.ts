import { dayOf, isTimeZone } from '../rules/days.ts';
import type { MembersOnly } from '../request.ts';
import type { Database } from './database.ts';
import { meals } from './meals.ts';
import { participantEvents } from './participant-events.ts';

/** Where the member was when they last told of something: their days begin and end there. */
export function timeZoneOfMember(database: Database, username: string): string {
  const [event] = participantEvents(database).all(
    { username },
    { by: 'created_at', isNewestFirst: true, limit: 1 },
  );
  const [meal] = meals(database).all({ username }, { by: 'time', isNewestFirst: true, limit: 1 });
  const isMealNewer = meal && (!event || meal.updated_at > event.created_at);
  const timeZone = isMealNewer ? meal.start_at_tz : event?.measured_at_tz;
  return timeZone && isTimeZone(timeZone) ? timeZone : 'UTC';
}

type Own = Pick<MembersOnly['Variables'], 'database' | 'clock' | 'member'>;

/** The day that it is for the member. */
export const todayOf = ({ database, clock, member }: Own): string =>
  dayOf(clock.now(), timeZoneOfMember(database, member.id));
