import {
  FoodResponseFactorBreakdownOrder,
  FoodResponsesBreakdownFeedbackTypeMap,
  GutHealthCategoryKeysArray,
  type FoodResponseBreakdownLabel,
  type FoodResponseFactor,
} from '~/domain/meal/food-responses';
import type { FeedbackType } from '~/domain/scores/feedback-type';
import '~/translations/en/food-responses';
import { t } from '~/translations/i18n';
import { CapitalizeString } from '~/utils/format-text';

import type { FactorCategory } from './factors';

/** Fractions of the bar. Smaller segments would be too narrow to see, or for a label. */
const SMALLEST_SHOWN = 0.01;
const SMALLEST_LABELLED = 0.05;

export interface BreakdownSegment {
  rank: FoodResponseBreakdownLabel;
  fraction: number;
  /** Missing if the segment is too narrow for it. */
  percentage?: string;
}

/** Returns the segments of a factor's bar, from "Bad" to "Excellent". "No Impact" comes last. */
export function listBreakdownSegments(breakdown: NonNullable<FoodResponseFactor['breakdown']>) {
  const shares = FoodResponseFactorBreakdownOrder.map((rank) => ({ rank, share: breakdown[rank] ?? 0 }));
  const total = shares.reduce((sum, { share }) => sum + share, 0);
  return shares.flatMap(({ rank, share }): BreakdownSegment[] => {
    const fraction = share / total;
    if (!(fraction > SMALLEST_SHOWN)) return [];
    const percentage = fraction >= SMALLEST_LABELLED ? `${Math.round(fraction * 100)}%` : undefined;
    return [{ rank, fraction, percentage }];
  });
}

const processingTitles: { readonly [Kind in FeedbackType]?: string } = {
  excellent: t('food-responses-card.factor-description.processing-level-not-processed'),
  good: t('food-responses-card.factor-description.processing-level-not-processed'),
  average: t('food-responses-card.factor-description.processing-level-processed'),
  poor: t('food-responses-card.factor-description.processing-level-processed'),
  bad: t('food-responses-card.factor-description.processing-level-ultra-processed'),
};

const isForGut = (category: string) => (GutHealthCategoryKeysArray as readonly string[]).includes(category);

export function getBreakdownSegmentTitle(category: FactorCategory, rank: FoodResponseBreakdownLabel): string {
  const kind = FoodResponsesBreakdownFeedbackTypeMap[rank];
  if (category === 'processing') return processingTitles[kind] ?? '';
  if (!isForGut(category)) return CapitalizeString(kind);
  const foods = t('food-responses-card.breakdown-segment.template-base');
  if (kind === 'none') return `${t('food-responses-card.breakdown-segment.other')} ${foods}`;
  const which =
    category === 'booster_label'
      ? t('food-responses-card.breakdown-segment.booster-label')
      : CapitalizeString(category);
  return `${which} ${foods}`;
}
