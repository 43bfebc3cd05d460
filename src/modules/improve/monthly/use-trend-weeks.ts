import { isBeforeReports, type ReportMonth } from '../weekly/report-weeks';
import { useWeekAdvice } from '../weekly/use-week-advice';
import { useWeekScores } from '../weekly/use-week-score';
import type { TrendWeek } from './trend-rows';

/** What is known of each week of a month. */
export function useTrendWeeks(month: ReportMonth) {
  const { scores, isLoading, hasFailed, refetch } = useWeekScores(month);
  // Each week's answer is the one that its own report shows.
  const advice = [
    useWeekAdvice(month[0]),
    useWeekAdvice(month[1]),
    useWeekAdvice(month[2]),
    useWeekAdvice(month[3]),
  ];
  return {
    weeks: month.map((week, index): TrendWeek =>
      isBeforeReports(week) ? { advice: [] } : { score: scores[index], advice: advice[index]?.advice ?? [] },
    ),
    isLoading: isLoading || advice.some((ofWeek) => ofWeek.isLoading),
    hasFailed,
    refetch,
  };
}
