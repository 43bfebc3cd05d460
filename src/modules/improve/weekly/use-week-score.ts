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

/** Whether a member's week is told by their diet score instead of the average of its days. */
export const useDietScore = () => useKameleoonFlag('scoring_diet_score', 'control') === 'treatment';

/** The numbers that stand for weeks in a row; none for one without meals. */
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
    /** Nothing is known of the meals then. */
    hasFailed: !currentData && isError,
    refetch,
  };
}

/** The same for one week, asked for once. A request that fails is an error: it tells nothing of the week. */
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

/** What the service knows: of days, or of the diet up to some of them. */
interface Scores {
  days?: readonly DayScore[];
  diets?: readonly { end_date: string; diet_score: number | null }[];
}

function readScore({ startDate, endDate }: Span, { days = [], diets }: Scores): number | undefined {
  if (diets) return diets.find(({ end_date }) => end_date === endDate)?.diet_score ?? undefined;
  // What is planned for the rest of the week isn't eaten yet.
  const lastDay = [endDate, getLocalDateFromDate(new Date())].sort()[0]!;
  const scores = days
    .filter(({ date }) => startDate <= date && date <= lastDay)
    .map((day) => day.day_score)
    .filter((score) => score !== null);
  if (scores.length === 0) return undefined;
  return getRoundedScore(scores.reduce((sum, score) => sum + score, 0) / scores.length);
}
