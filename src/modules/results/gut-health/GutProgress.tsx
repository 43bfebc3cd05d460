import { calculateFeedbackType } from '~/domain/scores/feedback-type';
import '~/translations/en/results-playback';
import { t } from '~/translations/i18n';
import type { TranslationKey } from '~/translations/types';

import { InsightsCard } from './InsightsCard';
import { ScoreHistoryChart } from './ScoreHistoryChart';

const texts = 'results-playback.microbiome-report.bacteria-insights.retest.microbiome-chart';

interface Props {
  testingCycle: number;
  currentScore?: number;
  /** Missing for the first test. */
  previousScore?: number;
}

/** Shows how the gut score has changed from test to test. */
export const GutProgress = ({ testingCycle, currentScore, previousScore }: Props) => (
  <InsightsCard
    title={t(`${texts}.your-score`)}
    // Without a score there is no verdict.
    body={currentScore === undefined ? '' : t(getMicrobiomeChartCopyText(currentScore, previousScore))}
    insight="microbiome-chart"
  >
    <ScoreHistoryChart testingCycle={testingCycle} />
  </InsightsCard>
);

/**
 * If the previous score was higher than this, small changes have texts of their own. For a small decline, it
 * must have been higher than 80.
 */
const HIGH_SCORE = 75;
const SMALL_CHANGE = 5;

export function getMicrobiomeChartCopyText(current: number, previous?: number): TranslationKey {
  if (previous === undefined) {
    const band = calculateFeedbackType(current);
    return `${texts}.first-test.${band === 'bad' || band === 'poor' ? 'bad' : 'good'}`;
  }
  const change = current - previous;
  if (previous > HIGH_SCORE && change >= 0 && change < SMALL_CHANGE) {
    return `${texts}.retest.high-scorer.no-change`;
  }
  if (previous > HIGH_SCORE + 5 && change < 0 && change > -SMALL_CHANGE) {
    return `${texts}.retest.high-scorer.decline`;
  }
  if (change === 0) return `${texts}.retest.no-change`;
  return `${texts}.retest.${change > 0 ? 'improvement' : 'decline'}`;
}
