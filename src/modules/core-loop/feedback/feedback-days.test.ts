import { subDays } from 'date-fns';

import { getUserDayOfUse, isAskForFeedbackDay } from './feedback-days';

it('feedback is due after 3 and after 7 days of use', () => {
  const since = (days: number) => getUserDayOfUse(subDays(new Date(), days).toISOString()) ?? NaN;
  const days = Array.from({ length: 15 }, (_, day) => day);
  expect(days.map(since)).toEqual(days);
  expect(days.filter(isAskForFeedbackDay)).toEqual([3, 7]);
  expect(getUserDayOfUse(undefined)).toBeUndefined();
});
