import {
  addDays,
  eachWeekOfInterval,
  format,
  isSameDay,
  isSameMonth,
  max,
  min,
  startOfWeek,
  subWeeks,
} from 'date-fns';

import { useToday } from '~/utils/use-today';

/**
 * A week that begins on a Sunday, in every country. `from` is the start of Sunday, and `to` the start of
 * Saturday.
 */
export interface ReportWeek {
  from: Date;
  to: Date;
}

/** The earliest report is for the week before the one with this day. */
const CUT_OFF_DATE = new Date(2023, 10, 15);

/**
 * Returns the weeks with a report, from the week before the member's results to the current week. Without
 * results, returns only the current week.
 */
export function getReportWeeks(resultsShippedAt: Date | undefined, today: Date): ReportWeek[] {
  const thisSunday = startOfWeek(today);
  const firstSunday = resultsShippedAt
    ? subWeeks(startOfWeek(max([resultsShippedAt, CUT_OFF_DATE])), 1)
    : thisSunday;
  return eachWeekOfInterval({ start: min([firstSunday, thisSunday]), end: thisSunday }).map((from) => ({
    from,
    to: addDays(from, 6),
  }));
}

export type ReportMonth = readonly [ReportWeek, ReportWeek, ReportWeek, ReportWeek];

/**
 * Groups the past weeks into months of four weeks. The last month ends with last week, and the first one may
 * begin before the first report. Returns nothing if there are fewer than four past weeks.
 */
export function getReportMonths(weeks: readonly ReportWeek[]): ReportMonth[] {
  const pastWeeks = weeks.length - 1;
  const thisWeek = weeks.at(-1);
  if (!thisWeek || pastWeeks < 4) return [];
  const weeksAgo = (count: number) => ({
    from: subWeeks(thisWeek.from, count),
    to: subWeeks(thisWeek.to, count),
  });
  const ends = Array.from({ length: Math.ceil(pastWeeks / 4) }, (_, month) => 4 * month + 1);
  return ends
    .map((end): ReportMonth => [weeksAgo(end + 3), weeksAgo(end + 2), weeksAgo(end + 1), weeksAgo(end)])
    .reverse();
}

/** Whether the week is too long ago for a report. */
export const isBeforeReports = ({ to }: ReportWeek): boolean => to < subWeeks(startOfWeek(CUT_OFF_DATE), 1);

/** For example "29-4 Nov". For places with little room. */
export const getShortDateMonthLabel = ({ from, to }: ReportWeek): string =>
  `${format(from, 'd')}-${format(to, 'd MMM')}`;

/** For example "04 - 10 Dec" or "28 Nov - 04 Dec". */
export const getImproveDateLabel = ({ from, to }: ReportWeek): string =>
  `${format(from, isSameMonth(from, to) ? 'dd' : 'dd MMM')} - ${format(to, 'dd MMM')}`;

/** Whether the week that begins on this Sunday is last week. */
export const useIsLastWeek = (sunday: Date): boolean =>
  isSameDay(sunday, subWeeks(startOfWeek(useToday()), 1));
