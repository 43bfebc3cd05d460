import { addDays, differenceInCalendarWeeks, eachWeekOfInterval, min, startOfWeek, subWeeks } from 'date-fns';

const DAYS_AHEAD = 30;

/** The weeks that the diary can show, by their Sundays: from the one before the programme began to a month ahead. */
export function getDiaryWeeks(programmeStart: Date | null, today = new Date()): Date[] {
  const start = programmeStart ? min([subWeeks(programmeStart, 1), today]) : today;
  return eachWeekOfInterval({ start, end: addDays(today, DAYS_AHEAD) });
}

/** The place of a day's week among the weeks, or the nearest one. */
export function findWeek(weeks: readonly Date[], day: Date): number {
  const [first = day] = weeks;
  const place = differenceInCalendarWeeks(startOfWeek(day), first);
  return Math.max(0, Math.min(place, weeks.length - 1));
}
