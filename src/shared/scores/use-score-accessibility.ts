import '~/translations/en/freemium-scores';
import { t } from '~/translations/i18n';

import { getRoundedScore, useGetScoreAdvice } from './score-range';

interface Options {
  score?: number | null;
  isMeal: boolean;
  accessibilityHint?: string;
}

/** A meal's score is told with its advice; that of a food belongs to a row, which tells it. */
export function useGetScoreAccessibilityProps({ score, isMeal, accessibilityHint }: Options) {
  const getAdvice = useGetScoreAdvice();
  const rounded = getRoundedScore(score);
  const advice = getAdvice(rounded);
  const mealLabel =
    typeof rounded === 'number'
      ? t('freemium-scoring.meal-accessibilityLabel', { score: rounded, advice })
      : advice;
  return { accessibilityLabelDetermined: accessibilityHint ?? (isMeal ? mealLabel : undefined) };
}
