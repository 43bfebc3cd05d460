import { differenceInCalendarDays } from 'date-fns';

const LAST_REAL_YEAR = 9990;

/** Whether a start date has been chosen. If not, the server sends a date in the year 9999. */
export const isRealStartDate = (date: Date): boolean => date.getUTCFullYear() <= LAST_REAL_YEAR;

/** The start day is day 1 and the day before it day -1: there is no day 0. */
export function getDayNumber(start: Date, date: Date): number {
  const days = differenceInCalendarDays(date, start);
  return days >= 0 ? days + 1 : days;
}
