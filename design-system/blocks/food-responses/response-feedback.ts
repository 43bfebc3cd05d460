import { calculateFeedbackType, type FeedbackType } from '~/domain/scores/feedback-type';

import type { FoodResponseState } from './response-maps';

export function getFeedbackType(
  isComingSoon: boolean,
  hasNoData: boolean,
  score?: number | null,
): FoodResponseState {
  if (isComingSoon) return 'coming-soon';
  if (hasNoData) return 'no-data';
  return calculateFeedbackType(score);
}

const labels: Record<FoodResponseState | FeedbackType, string> = {
  excellent: 'Excellent',
  good: 'Good',
  average: 'Average',
  poor: 'Poor',
  bad: 'Bad',
  'coming-soon': 'Coming soon*',
  'no-data': 'No data',
  none: 'No data',
};

export const getScoreLabelText = (kind: FoodResponseState | FeedbackType) => labels[kind];
