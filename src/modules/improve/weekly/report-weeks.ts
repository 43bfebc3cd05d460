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

/** From the first moment of a Sunday to that of the Saturday after it, in every country. */
export interface ReportWeek {
  from: Date;
  to: Date;
}

/** Nothing is reported of weeks before the one that precedes this day's. */
const CUT_OFF_DATE = new Date(2023, 10, 15);

/** The weeks that a member has reports for, from the one before their results came to the running one. */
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

/** The past ones of these weeks in blocks of four, up to the last week; the first block may reach further back. */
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

/** Whether nothing is reported of a week yet. */
export const isBeforeReports = ({ to }: ReportWeek): boolean => to < subWeeks(startOfWeek(CUT_OFF_DATE), 1);

/** Such as "29-4 Nov", where there is little room. */
export const getShortDateMonthLabel = ({ from, to }: ReportWeek): string =>
  `${format(from, 'd')}-${format(to, 'd MMM')}`;

/** Such as "04 - 10 Dec" or "28 Nov - 04 Dec". */
export const getImproveDateLabel = ({ from, to }: ReportWeek): string =>
  `${format(from, isSameMonth(from, to) ? 'dd' : 'dd MMM')} - ${format(to, 'dd MMM')}`;

/** Whether the week that began then is the one before the running one. */
export const useIsLastWeek = (sunday: Date): boolean =>
  isSameDay(sunday, subWeeks(startOfWeek(useToday()), 1));
