import { z } from 'zod';

import { dayScorer } from '../data/diary.ts';
import { createService, readQuery } from '../request.ts';
import { dayOf } from '../rules/days.ts';
import { dietScoreUpTo } from '../rules/meal-days.ts';
import { instant } from '../times.ts';

/** How members changed over a level of their programme. */
export const reflectionsService = createService();

reflectionsService.get('/public/v1/playback/programs/level', (c) => {
  const { from_datetime, to_datetime } = readQuery(
    c,
    z.object({ from_datetime: instant, to_datetime: instant }),
  );
  const scoreOfDay = dayScorer(c.var.database, c.var.member.id);
  const start = dietScoreUpTo(dayOf(from_datetime, 'UTC'), scoreOfDay) ?? null;
  const end = dietScoreUpTo(dayOf(to_datetime, 'UTC'), scoreOfDay) ?? null;
  return c.json({
    playback_data: [
      {
        type: 'DIET_SCORE',
        target_direction: 'INCREASE',
        start_value: start,
        end_value: end,
        delta: start === null || end === null ? null : end - start,
      },
    ],
  });
});
