import { getLocalDateFromDate, newDateWithArgs } from '~/utils/dates';

import { getCurrentWeek, getPrettyDateRange, getWeekDateRange } from './weeks';

afterEach(() => jest.useRealTimers());

// In 2027, the clocks change on 14 March in the US, and on 28 March in Europe.
it.each([
  { region: 'US', now: new Date(2027, 2, 14, 0, 0), from: '2027-03-14', to: '2027-03-20' },
  { region: 'US', now: new Date(2027, 2, 13, 23, 59), from: '2027-03-07', to: '2027-03-13' },
  { region: 'GB', now: new Date(2027, 2, 14, 23, 59), from: '2027-03-08', to: '2027-03-14' },
  { region: 'DE', now: new Date(2027, 2, 29, 0, 0), from: '2027-03-29', to: '2027-04-04' },
])('in $region the week of $now goes from $from to $to', ({ region, now, from, to }) => {
  jest.useFakeTimers({ now });
  const week = getCurrentWeek(region);
  expect(week).toEqual({ from, to });

  const dates = { from: newDateWithArgs(week.from), to: newDateWithArgs(week.to) };
  const backAgain = getWeekDateRange(getWeekDateRange(dates, 'previous'), 'next');
  expect([backAgain.from, backAgain.to].map(getLocalDateFromDate)).toEqual([from, to]);
});

it('writes dates the British way, whatever the language', () => {
  expect(getPrettyDateRange(new Date(2027, 2, 29), new Date(2027, 3, 4))).toMatch(
    /^Mon,? 29 Mar - Sun,? 4 Apr$/,
  );
});
