import { z } from 'zod';

import { members } from '../../data/members.ts';
import { found } from '../../request.ts';
import { dayOf } from '../../rules/days.ts';
import { startOfStudy } from '../../rules/study.ts';
import { createSwitch } from '../switch.ts';

export const studySwitch = createSwitch({
  fields: {
    /** 1 on the test day, -1 on the day before, 0 while none has been chosen. */
    study_day: z.coerce.number().int().min(-1000).max(1000).optional(),
    /** The study day on which the first results come. */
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
    const { startAt, resultsOnDay, ...rest } = found(study, 'study of this member');
    members(database).update(id, {
      study: {
        ...rest,
        startAt: study_day === undefined ? startAt : startOfStudy(dayOf(clock.now(), 'UTC'), study_day),
        resultsOnDay: results_on_day ?? resultsOnDay,
      },
    });
  },
});
