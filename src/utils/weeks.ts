import { addWeeks, differenceInCalendarDays, startOfWeek } from 'date-fns';

import { getLocalDateFromDate, newDateWithArgs } from './dates';

/** Local midnight of the day on which the week begins where the member lives: Sunday in the US, else Monday. */
export const startOfLocalWeek = (day: Date, country: string) =>
  startOfWeek(day, { weekStartsOn: country === 'US' ? 0 : 1 });

const startOfPlanWeek = (day: Date) => startOfWeek(day, { weekStartsOn: 1 });

/** The Monday that begins a week of the meal plan, counted from the current one. */
export const getPlanStartDate = (weekOffset = 0): string =>
  getLocalDateFromDate(addWeeks(startOfPlanWeek(new Date()), weekOffset));

/** How many weeks a date lies from the current Monday; nothing when it can't be read. */
export function getPlanOffsetByStartDate(startDate?: string): number | undefined {
  if (!startDate) return undefined;
  try {
    // By the calendar: a week in which the clocks change is an hour longer or shorter.
    const days = differenceInCalendarDays(newDateWithArgs(startDate), startOfPlanWeek(new Date()));
    return Math.trunc(days / 7) || 0;
  } catch {
    return undefined;
  }
}
