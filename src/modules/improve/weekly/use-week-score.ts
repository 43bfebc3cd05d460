import { dispatchQuery } from '~/services/base/dispatch-endpoint';
import {
  scoringEndpoints,
  useDayScoreSeriesQuery,
  useScoreDietRangeQuery,
} from '~/services/scoring/endpoints';
import { useKameleoonFlag } from '~/shared/feature-flags/use-kameleoon-flag';
import type { DayScore } from '~/store/slices/user-profile';
import { useAppDispatch } from '~/store/store';
import { getLocalDateFromDate } from '~/utils/dates';
import { getRoundedScore } from '~/utils/quantities';

import { useAskOnReturn } from '../use-ask-on-return';
import type { ReportWeek } from './report-weeks';

/** Local dates. */
interface Span {
  startDate: string;
  endDate: string;
}

export const getSpan = ({ from, to }: ReportWeek): Span => ({
  startDate: getLocalDateFromDate(from),
  endDate: getLocalDateFromDate(to),
});

/** If true, a week's score is the member's diet score. If false, it is the average of the daily scores. */
export const useDietScore = () => useKameleoonFlag('scoring_diet_score', 'control') === 'treatment';

/** Loads the scores of consecutive weeks. A week without meals has no score. */
export function useWeekScores(weeks: readonly [ReportWeek, ...ReportWeek[]]) {
  const isDietScore = useDietScore();
  const spans = weeks.map(getSpan);
  const endDates = spans.map(({ endDate }) => endDate);
  const whole = getSpan({ from: weeks[0].from, to: (weeks.at(-1) ?? weeks[0]).to });
  const days = useDayScoreSeriesQuery(whole, { skip: isDietScore });
  const diets = useScoreDietRangeQuery({ endDates }, { skip: !isDietScore });
  const { currentData, isFetching, isError, refetch } = isDietScore ? diets : days;
  useAskOnReturn(refetch);
  return {
    scores: spans.map((span) => readScore(span, { days: days.currentData, diets: diets.currentData })),
    isLoading: !currentData && isFetching,
    /** If true, a missing score doesn't mean that no meals were logged. */
    hasFailed: !currentData && isError,
    refetch,
  };
}

/**
 * Returns a function that loads the score of one week. It rejects if the request fails, because `undefined`
 * means that no meals were logged.
 */
export function useFetchWeekScore() {
  const dispatch = useAppDispatch();
  const isDietScore = useDietScore();
  const { dayScoreSeries, scoreDietRange } = scoringEndpoints.endpoints;
  const afresh = { forceRefetch: true };
  return async (week: Span) =>
    readScore(
      week,
      isDietScore
        ? {
            diets: await dispatchQuery(
              dispatch,
              scoreDietRange.initiate({ endDates: [week.endDate] }, afresh),
            ),
          }
        : { days: await dispatchQuery(dispatch, dayScoreSeries.initiate(week, afresh)) },
    );
}

/** Scores from the server: either one for each day, or the diet scores up to certain days. */
interface Scores {
  days?: readonly DayScore[];
  diets?: readonly { end_date: string; diet_score: number | null }[];
}

function readScore({ startDate, endDate }: Span, { days = [], diets }: Scores): number | undefined {
  if (diets) return diets.find(({ end_date }) => end_date === endDate)?.diet_score ?? undefined;
  // Ignores the days after today: their meals are only planned.
  const lastDay = [endDate, getLocalDateFromDate(new Date())].sort()[0]!;
  const scores = days
    .filter(({ date }) => startDate <= date && date <= lastDay)
    .map((day) => day.day_score)
    .filter((score) => score !== null);
  if (scores.length === 0) return undefined;
  return getRoundedScore(scores.reduce((sum, score) => sum + score, 0) / scores.length);
}
