import { addWeeks, differenceInCalendarDays, isSunday, startOfWeek } from 'date-fns';

import { getLocalDateFromDate, newDateWithArgs } from './dates';

/** Returns the start of the week in the member's country: Sunday in the US, and Monday elsewhere. */
export const startOfLocalWeek = (day: Date, country: string) =>
  startOfWeek(day, { weekStartsOn: country === 'US' ? 0 : 1 });

const startOfPlanWeek = (day: Date) => startOfWeek(day, { weekStartsOn: 1 });

/** Returns the Monday on which a week of the meal plan begins. An offset of 1 means next week. */
export const getPlanStartDate = (weekOffset = 0): string =>
  getLocalDateFromDate(addWeeks(startOfPlanWeek(new Date()), weekOffset));

/** Returns the offset of the week that members plan now. On Sundays, this is next week. */
export const getWeekToPlan = (): number => (isSunday(new Date()) ? 1 : 0);

/**
 * Returns how many weeks after the current one a plan starts: -1 for the last week. Returns `undefined` if
 * the date can't be read.
 */
export function getPlanOffsetByStartDate(startDate?: string): number | undefined {
  if (!startDate) return undefined;
  try {
    // Counts calendar days, because a week in which the clocks change is an hour longer or shorter.
    const days = differenceInCalendarDays(newDateWithArgs(startDate), startOfPlanWeek(new Date()));
    return Math.trunc(days / 7) || 0;
  } catch {
    return undefined;
  }
}
