import type { Band } from 'design-system/blocks/scale-chart/DSHorizontalScaleChart';

import '~/translations/en/results-score-cards';
import { t } from '~/translations/i18n';

/** Returns the bands of a score chart, with the labels of this card. */
export const scoreBands = (
  card: 'microbiome-score-card' | 'blood-sugar-score-card' | 'blood-fat-score-card',
): Band[] => [
  { start: 0, end: 25, color: 'scoresBad', label: t(`${card}.label-bad`) },
  { start: 25, end: 50, color: 'scoresPoor', label: t(`${card}.label-poor`) },
  { start: 50, end: 75, color: 'scoresGood', label: t(`${card}.label-good`) },
  { start: 75, end: 100, color: 'scoresExcellent', label: t(`${card}.label-excellent`) },
];
