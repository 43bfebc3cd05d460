import {
  scoringEndpoints,
  useDayScoreSeriesQuery,
  useScoreDietRangeQuery,
} from '~/services/scoring/endpoints';
import { useKameleoonFlag } from '~/shared/feature-flags/use-kameleoon-flag';
import type { DayScore } from '~/store/slices/user-profile';
import { useAppDispatch } from '~/store/store';
import { getRoundedScore } from '~/utils/quantities';

/** Local dates. */
interface Span {
  startDate: string;
  endDate: string;
}

/** Whether a member's week is told by their diet score instead of the average of its days. */
export const useDietScore = () => useKameleoonFlag('scoring_diet_score', 'control') === 'treatment';

/** The number that stands for a week; none for one without meals. */
export function useWeekScore(span: Span) {
  const isDietScore = useDietScore();
  const days = useDayScoreSeriesQuery(span, { skip: isDietScore });
  const diet = useScoreDietRangeQuery({ endDates: [span.endDate] }, { skip: !isDietScore });
  return isDietScore
    ? { score: findDietScore(diet.currentData, span.endDate), isLoading: diet.isLoading }
    : { score: getAverageScore(days.currentData), isLoading: days.isLoading };
}

/** The same number, asked for once. A request that fails is an error: it tells nothing of the week. */
export function useFetchWeekScore() {
  const dispatch = useAppDispatch();
  const isDietScore = useDietScore();
  const { dayScoreSeries, scoreDietRange } = scoringEndpoints.endpoints;
  const once = { forceRefetch: true, subscribe: false };
  return async (span: Span): Promise<number | undefined> => {
    if (!isDietScore) return getAverageScore(await dispatch(dayScoreSeries.initiate(span, once)).unwrap());
    const endDates = [span.endDate];
    return findDietScore(await dispatch(scoreDietRange.initiate({ endDates }, once)).unwrap(), span.endDate);
  };
}

interface DietScore {
  end_date: string;
  diet_score: number | null;
}

export const findDietScore = (scores: readonly DietScore[] = [], endDate: string): number | undefined =>
  scores.find(({ end_date }) => end_date === endDate)?.diet_score ?? undefined;

export function getAverageScore(days: readonly DayScore[] = []): number | undefined {
  const scores = days.map((day) => day.day_score).filter((score) => score !== null);
  if (scores.length === 0) return undefined;
  return getRoundedScore(scores.reduce((sum, score) => sum + score, 0) / scores.length);
}
