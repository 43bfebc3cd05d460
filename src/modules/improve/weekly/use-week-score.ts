import { useDayScoreSeriesQuery, useScoreDietRangeQuery } from '~/services/scoring/endpoints';
import { useKameleoonFlag } from '~/shared/feature-flags/use-kameleoon-flag';
import type { DayScore } from '~/store/slices/user-profile';
import { getRoundedScore } from '~/utils/quantities';

/** Whether a member's week is told by their diet score instead of the average of its days. */
export const useDietScore = () => useKameleoonFlag('scoring_diet_score', 'control') === 'treatment';

/** The number that stands for a week, by local dates; none for one without meals. */
export function useWeekScore(span: { startDate: string; endDate: string }) {
  const isDietScore = useDietScore();
  const days = useDayScoreSeriesQuery(span, { skip: isDietScore });
  const diet = useScoreDietRangeQuery({ endDates: [span.endDate] }, { skip: !isDietScore });
  if (!isDietScore) return { score: getAverageScore(days.currentData ?? []), isLoading: days.isLoading };
  const ofWeek = diet.currentData?.find(({ end_date }) => end_date === span.endDate);
  return { score: ofWeek?.diet_score ?? undefined, isLoading: diet.isLoading };
}

function getAverageScore(days: readonly DayScore[]): number | undefined {
  const scores = days.map((day) => day.day_score).filter((score) => score !== null);
  if (scores.length === 0) return undefined;
  return getRoundedScore(scores.reduce((sum, score) => sum + score, 0) / scores.length);
}
