import { z } from 'zod';

import { bloodSpotCards } from '../../kept/blood-spot-cards.ts';
import type { Database } from '../../kept/database.ts';
import { timeZoneOfMember } from '../../kept/member-days.ts';
import { members } from '../../kept/members.ts';
import { participantEvents } from '../../kept/participant-events.ts';
import { found } from '../../refusals.ts';
import { countDays, dayOf } from '../../rules/days.ts';
import { NO_TEST_DAY, startOfStudy } from '../../rules/test-programme/study.ts';
import { createSwitch } from '../switch.ts';

export const studySwitch = createSwitch({
  fields: {
    /**
     * The study day that today becomes: 1 is the test day, and -1 the day before. With 0, no test day is
     * chosen.
     */
    study_day: z.coerce.number().int().min(-1000).max(1000).optional(),
    /** Study day on which the first results arrive. */
    results_on_day: z.coerce.number().int().min(1).max(1000).optional(),
  },
  examples: [
    '/dev?member=rosa&study_day=20',
    '/dev?member=paula&study_day=-2',
    '/dev?member=paula&results_on_day=5',
  ],
  apply({ study_day, results_on_day }, { database, clock, findMember }) {
    if (study_day === undefined && results_on_day === undefined) return;
    const { id, study } = findMember();
    const { startAt: before, resultsOnDay, ...rest } = found(study, 'study of this member');
    const today = dayOf(clock.now(), timeZoneOfMember(database, id));
    const startAt = study_day === undefined ? before : startOfStudy(today, study_day);
    members(database).update(id, {
      study: { ...rest, startAt, resultsOnDay: results_on_day ?? resultsOnDay },
    });
    if (startAt !== NO_TEST_DAY && before !== NO_TEST_DAY)
      moveRecords(database, id, countDays(before, startAt) - 1);
  },
});

const DAY_MS = 24 * 3600 * 1000;

/**
 * Moves the records of the first test by the same number of days as the test, so that they keep their study
 * days.
 */
function moveRecords(database: Database, username: string, days: number) {
  const move = (moment: string) => new Date(Date.parse(moment) + days * DAY_MS).toISOString();
  for (const event of participantEvents(database).all({ username })) {
    if (event.test_configuration_id !== null) continue;
    const { id, measured_at, created_at } = event;
    participantEvents(database).update(id, { measured_at: move(measured_at), created_at: move(created_at) });
  }
  for (const { id, measured_at } of bloodSpotCards(database).all({ username }))
    bloodSpotCards(database).update(id, { measured_at: move(measured_at) });
}
