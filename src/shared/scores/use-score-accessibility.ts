import '~/translations/en/freemium-scores';
import { t } from '~/translations/i18n';

import { getRoundedScore, useGetScoreAdvice } from './score-range';

interface Options {
  score?: number | null;
  isMeal: boolean;
  accessibilityHint?: string;
}

/**
 * Returns the label for screen readers. A meal's label contains the score and its advice. A food has none by
 * default, because its row already says the score.
 */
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
