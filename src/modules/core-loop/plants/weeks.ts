import { addDays } from 'date-fns';

import { getLocalDateFromDate } from '~/utils/dates';
import { startOfLocalWeek } from '~/utils/weeks';

/** The first and last day of a week, each at local midnight. */
export interface Week {
  from: Date;
  to: Date;
}

/**
 * Returns the first and last day of the current week as local dates. `region` decides on which day a week
 * begins.
 */
export function getCurrentWeek(region: string) {
  const firstDay = startOfLocalWeek(new Date(), region);
  return { from: getLocalDateFromDate(firstDay), to: getLocalDateFromDate(addDays(firstDay, 6)) };
}

export function getWeekDateRange({ from, to }: Week, direction: 'previous' | 'next'): Week {
  const days = direction === 'next' ? 7 : -7;
  return { from: addDays(from, days), to: addDays(to, days) };
}

const formatDay = (day: Date) =>
  day.toLocaleDateString('en-GB', { weekday: 'short', day: 'numeric', month: 'short' });

/** Returns a range such as "Mon, 5 Jan - Sun, 11 Jan", always in English. */
export const getPrettyDateRange = (from: Date, to: Date) => `${formatDay(from)} - ${formatDay(to)}`;
