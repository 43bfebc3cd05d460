import { UPFClassification } from '~/domain/meal/upf-classification';
import '~/translations/en/score-explanation';
import { t } from '~/translations/i18n';

/** One card for each range of scores, the best first. */
export const scoreExplanationCards = (
  [
    ['card-1', '90 - 100', 90],
    ['card-2', '60 - 80', 60],
    ['card-3', '30 - 50', 30],
    ['card-4', '0 - 20', 0],
  ] as const
).map(([card, scoreRange, scoreToDisplay]) => ({
  title: t(`score-explanation-screen.score-cards.${card}.title`),
  description: t(`score-explanation-screen.score-cards.${card}.description`),
  scoreRange,
  scoreToDisplay,
}));

/** One card for each class of processing, the least processed first. */
export const processingRiskCards = (
  [
    ['card-1', UPFClassification.UNPROCESSED],
    ['card-2', UPFClassification.NO_RISK],
    ['card-3', UPFClassification.LOW_RISK],
    ['card-4', UPFClassification.MODERATE_RISK],
    ['card-5', UPFClassification.HIGH_RISK],
  ] as const
).map(([card, upfClassification]) => ({
  title: t(`score-explanation-screen.processing-risk-cards.${card}.title`),
  description: t(`score-explanation-screen.processing-risk-cards.${card}.description`),
  upfClassification,
}));

export const faqs = (['faq-1', 'faq-2', 'faq-3', 'faq-4', 'faq-5', 'faq-6'] as const).map((faq) => ({
  title: t(`score-explanation-screen.faqs.${faq}.title`),
  description: t(`score-explanation-screen.faqs.${faq}.description`),
}));
