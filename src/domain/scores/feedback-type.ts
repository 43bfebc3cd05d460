import { getRoundedScore } from '~/utils/quantities';

/** The rating of a score. Only services send "average": `calculateFeedbackType` never returns it. */
export type FeedbackType = 'none' | 'bad' | 'poor' | 'average' | 'good' | 'excellent';
export type ScoreFeedbackType = Exclude<FeedbackType, 'average'>;

export { getRoundedScore as RoundedScore };

export function calculateFeedbackType(score?: number | null): ScoreFeedbackType {
  if (score === null || score === undefined) return 'none';
  const rounded = getRoundedScore(score);
  if (rounded >= 75) return 'excellent';
  if (rounded >= 50) return 'good';
  if (rounded >= 25) return 'poor';
  if (rounded >= 0) return 'bad';
  return 'none';
}
