import type { Query } from '~/shared/lists/Loaded';
import { together } from '~/shared/lists/together';

import { isBeforeReports, type ReportMonth } from '../weekly/report-weeks';
import { useWeekAdvice } from '../weekly/use-week-advice';
import { useWeekScores } from '../weekly/use-week-score';
import type { TrendWeek } from './trend-rows';

/** Loads the scores and the advice for the four weeks of a month. */
export function useTrendWeeks(month: ReportMonth): Query<TrendWeek[]> {
  const { scores, isLoading, hasFailed, refetch } = useWeekScores(month);
  // These are the queries of the weekly reports, so both kinds of report share the cached answers.
  const advice = together({
    0: useWeekAdvice(month[0]),
    1: useWeekAdvice(month[1]),
    2: useWeekAdvice(month[2]),
    3: useWeekAdvice(month[3]),
  });
  const all = together({
    advice,
    scores: {
      currentData: isLoading || hasFailed ? undefined : scores,
      isFetching: isLoading,
      error: hasFailed || undefined,
      refetch,
    },
  });
  const weeks = Object.values(all.currentData?.advice ?? {}).map((ofWeek, index): TrendWeek => {
    const week = month[index];
    return week && isBeforeReports(week) ? { advice: [] } : { score: scores[index], advice: ofWeek };
  });
  return { ...all, currentData: all.currentData && weeks };
}
