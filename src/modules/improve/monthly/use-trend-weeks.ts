import { useDayScoreSeriesQuery, useScoreDietRangeQuery } from '~/services/scoring/endpoints';
import { getLocalDateFromDate } from '~/utils/dates';

import { isBeforeReports, type ReportMonth } from '../weekly/report-weeks';
import { useWeekAdvice } from '../weekly/use-week-advice';
import { findDietScore, getAverageScore, useDietScore } from '../weekly/use-week-score';
import type { TrendWeek } from './trend-rows';

/** What is known of each week of a month. */
export function useTrendWeeks(month: ReportMonth): { weeks: TrendWeek[]; isLoading: boolean } {
  const scores = useWeekScores(month);
  // Each week's answer is the one that its own report shows.
  const advice = [
    useWeekAdvice(month[0]),
    useWeekAdvice(month[1]),
    useWeekAdvice(month[2]),
    useWeekAdvice(month[3]),
  ];
  return {
    weeks: month.map((week, index) =>
      isBeforeReports(week)
        ? { advice: [] }
        : { score: scores.ofWeeks[index], advice: advice[index]?.advice ?? [] },
    ),
    isLoading: scores.isLoading || advice.some(({ isLoading }) => isLoading),
  };
}

function useWeekScores(month: ReportMonth) {
  const isDietScore = useDietScore();
  const weeks = month.map(({ from, to }) => ({
    startDate: getLocalDateFromDate(from),
    endDate: getLocalDateFromDate(to),
  }));
  const endDates = weeks.map(({ endDate }) => endDate);
  const span = { startDate: weeks[0]!.startDate, endDate: weeks[3]!.endDate };
  const days = useDayScoreSeriesQuery(span, { skip: isDietScore });
  const diet = useScoreDietRangeQuery({ endDates }, { skip: !isDietScore });
  return {
    isLoading: days.isLoading || diet.isLoading,
    ofWeeks: weeks.map(({ startDate, endDate }) =>
      isDietScore
        ? findDietScore(diet.currentData, endDate)
        : getAverageScore(days.currentData?.filter(({ date }) => startDate <= date && date <= endDate)),
    ),
  };
}
