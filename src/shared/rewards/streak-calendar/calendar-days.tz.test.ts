import { DayStatus, type StreakDay } from '~/domain/meal/meal-reward';
import { getLocalDateFromDate } from '~/utils/dates';

import {
  formatCalendarDays,
  getCalendarDays,
  getStreakCalendarDateRange,
  wasYesterdayRepaired,
} from './calendar-days';

/** In America, the clocks change on this day. */
const TODAY = new Date(2027, 2, 14, 23, 59);

beforeEach(() => jest.useFakeTimers({ now: TODAY }));
afterEach(() => jest.useRealTimers());

/** The week up to 14 March, as the app knows it after a meal was logged on that day. */
const week: StreakDay[] = [8, 9, 10, 11, 12, 13, 14].map((day) => ({
  date: getLocalDateFromDate(new Date(2027, 2, day)),
  status: day === 14 ? DayStatus.TodayLogged : DayStatus.Logged,
}));

const daysOf = (days: StreakDay[]) => days.map(({ date }) => Number(date.slice(-2)));

it.each([
  { streak: 0, shown: [], why: 'nothing to show' },
  { streak: 1, shown: [14, 15, 16, 17, 18, 19, 20], why: 'the first week begins with the streak' },
  { streak: 3, shown: [12, 13, 14, 15, 16, 17, 18], why: 'the first week begins with the streak' },
  { streak: 7, shown: [8, 9, 10, 11, 12, 13, 14], why: 'a full week' },
  { streak: 10, shown: [11, 12, 13, 14, 15, 16, 17], why: 'today in the middle' },
  { streak: 12, shown: [10, 11, 12, 13, 14, 15, 16], why: 'day 14 comes last' },
  { streak: 14, shown: [8, 9, 10, 11, 12, 13, 14], why: 'day 14 is today' },
  { streak: 366, shown: [11, 12, 13, 14, 15, 16, 17], why: 'no milestone is left' },
])('a streak of $streak shows $shown: $why', ({ streak, shown }) => {
  expect(daysOf(getCalendarDays(streak, week))).toEqual(shown);
  // Midnight passes while the member looks at the rewards.
  jest.setSystemTime(new Date(2027, 2, 15, 0, 1));
  expect(daysOf(getCalendarDays(streak, week))).toEqual(shown);
});

it('fills a week with future days, and never shortens a list', () => {
  expect(formatCalendarDays(undefined)).toEqual([]);
  expect(formatCalendarDays(week.slice(-6)).at(-1)).toEqual({ date: '2027-03-15', status: 'empty' });
  expect(formatCalendarDays([...week, ...week])).toHaveLength(14);
});

it('starts the week on Sunday in the US, and on Monday in Britain', () => {
  jest.setSystemTime(new Date(2027, 2, 10, 0, 1));
  expect(getStreakCalendarDateRange('US')).toEqual({ from: '2027-03-07', to: '2027-03-10' });
  expect(getStreakCalendarDateRange('GB')).toEqual({ from: '2027-03-08', to: '2027-03-10' });
});

it('only counts a repair of yesterday', () => {
  const repaired = (...places: number[]) =>
    week.map((day, index) => (places.includes(index) ? { ...day, status: DayStatus.Repaired } : day));
  expect([repaired(5), repaired(4), week.slice(-1), undefined].map(wasYesterdayRepaired)).toEqual([
    true,
    false,
    false,
    false,
  ]);
});
