import { UPFClassification } from '~/domain/meal/upf-classification';
import '~/translations/en/meal-confirmation';
import type { t } from '~/translations/i18n';

type ShownClassification = Exclude<UPFClassification, 'NOT_AVAILABLE'>;

export const PROCESSING_RISK_SCORE_COLORS: Readonly<Record<ShownClassification, string>> = {
  HIGH_RISK: '#DC4B11',
  MODERATE_RISK: '#FF8E32',
  LOW_RISK: '#FFD438',
  NO_RISK: '#2ACB78',
  UNPROCESSED: '#2ACB78',
};

/** Shown as a warning triangle. The others are dots. */
export const PROCESSING_CLASSIFICATIONS_WITH_RISK: readonly UPFClassification[] = [
  UPFClassification.HIGH_RISK,
  UPFClassification.MODERATE_RISK,
];

const indicatorSizes = {
  triangle: { meal: { width: 16, height: 14 }, food: { width: 14, height: 12 } },
  dot: { meal: { width: 12, height: 12 }, food: { width: 10, height: 10 } },
};

export function getIndicatorSizeConfig(classification: UPFClassification, isMeal: boolean) {
  const hasRisk = PROCESSING_CLASSIFICATIONS_WITH_RISK.includes(classification);
  return indicatorSizes[hasRisk ? 'triangle' : 'dot'][isMeal ? 'meal' : 'food'];
}

export const mapUPFClassificationToTitle = (
  translate: typeof t,
): Readonly<Record<UPFClassification, string>> => ({
  UNPROCESSED: translate('meal-confirmation-screen.meal-upf-classification.no-risk'),
  NO_RISK: translate('meal-confirmation-screen.meal-upf-classification.no-risk'),
  LOW_RISK: translate('meal-confirmation-screen.meal-upf-classification.low-risk'),
  MODERATE_RISK: translate('meal-confirmation-screen.meal-upf-classification.moderate-risk'),
  HIGH_RISK: translate('meal-confirmation-screen.meal-upf-classification.high-risk'),
  NOT_AVAILABLE: translate('meal-confirmation-screen.meal-upf-classification.not-available'),
});
