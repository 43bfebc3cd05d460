import type { FoodResponseBreakdownLabel } from '~/domain/meal/food-responses';
import type { FeedbackType, ScoreFeedbackType } from '~/domain/scores/feedback-type';

import { DSColors, type ColorRole } from '../tokens/colors';

export const FeedbackColorsMap: Record<ScoreFeedbackType, string> = {
  none: DSColors.surfaceTertiary,
  bad: DSColors.scoresBad,
  poor: DSColors.scoresPoor,
  good: DSColors.scoresGood,
  excellent: DSColors.scoresExcellent,
};

export const FeedbackIndicatorColorsMap: Record<FeedbackType, string> = {
  ...FeedbackColorsMap,
  average: DSColors.scoresAverage,
};

/** Colours for text on a background from `FeedbackColorsMap`. */
export const FeedbackTextColorsMap: Record<ScoreFeedbackType, ColorRole> = {
  none: 'textInverse',
  bad: 'textPrimary',
  poor: 'textPrimary',
  good: 'textPrimary',
  excellent: 'textPrimary',
};

export const FoodResponsesBreakdownColorsMap: Record<FoodResponseBreakdownLabel, string> = {
  'No Impact': FeedbackIndicatorColorsMap.none,
  Good: FeedbackIndicatorColorsMap.good,
  Average: FeedbackIndicatorColorsMap.average,
  Poor: FeedbackIndicatorColorsMap.poor,
  Excellent: FeedbackIndicatorColorsMap.excellent,
  Bad: FeedbackIndicatorColorsMap.bad,
};
