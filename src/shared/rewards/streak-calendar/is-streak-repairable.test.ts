import { subDays } from 'date-fns';

import { getLocalDateFromDate } from '~/utils/dates';

import { isStreakRepairable } from './is-streak-repairable';

it('offers to repair a streak only for yesterday', () => {
  const offers = [0, 1, 2].map((days) => [
    {
      type: 'StreakRepairAvailable' as const,
      repairableDate: getLocalDateFromDate(subDays(new Date(), days)),
    },
  ]);
  expect(offers.map(isStreakRepairable)).toEqual([false, true, false]);
  expect(isStreakRepairable([{ type: 'LearningMetadata' }])).toBe(false);
});
