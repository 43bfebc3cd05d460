import type { Database } from '../backend/kept/database.ts';
import { participantEvents } from '../backend/kept/participant-events.ts';
import { addDays, dayOf } from '../backend/rules/days.ts';
import { addSampleMeals } from '../backend/samples/sample-meals.ts';

/** In days. */
export const TWO_YEARS = 730;
const EVENTS = 5000;

/** Returns a function that adds two years of meals and 5,000 events of the test programme for this member. */
export const addHistory = (username: string) => (database: Database) => {
  const today = dayOf(new Date(), 'UTC');
  const firstDay = addDays(today, -TWO_YEARS);
  addSampleMeals(database, username, firstDay, today);
  const events = participantEvents(database);
  const boxScanned = events.all({ username }).find(({ event_type }) => event_type === 'BOX_SCANNED');
  if (boxScanned) events.save({ ...boxScanned, measured_at: `${firstDay}T09:00:00.000Z` });
  for (let number = 0; number < EVENTS; number += 1) {
    const measured_at = `${addDays(today, -(number % TWO_YEARS))}T09:00:00.000Z`;
    events.save({
      id: `${username}-event-${number}`,
      username,
      event_type: `EVENT_${number}`,
      level: 0,
      measured_at,
      measured_at_tz: 'UTC',
      test_configuration_id: null,
      created_at: measured_at,
    });
  }
};
