import { addDays, differenceInCalendarWeeks, eachWeekOfInterval, min, startOfWeek, subWeeks } from 'date-fns';

const DAYS_AHEAD = 30;

/**
 * Returns the Sundays of all weeks that the diary can show: from the week before `programmeStart` to 30 days
 * after today.
 */
export function getDiaryWeeks(programmeStart: Date | null, today = new Date()): Date[] {
  const start = programmeStart ? min([subWeeks(programmeStart, 1), today]) : today;
  return eachWeekOfInterval({ start, end: addDays(today, DAYS_AHEAD) });
}

/** Returns the index of the week that contains the day, or of the nearest week. */
export function findWeek(weeks: readonly Date[], day: Date): number {
  const [first = day] = weeks;
  const place = differenceInCalendarWeeks(startOfWeek(day), first);
  return Math.max(0, Math.min(place, weeks.length - 1));
}
