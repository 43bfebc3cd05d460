import '~/translations/en/onboarding-quiz';
import { t } from '~/translations/i18n';

import { servedPictures } from '../served-pictures';
import { choose, type Answer } from './choose';
import { defineQuestion, option } from './question';

const { LUMO_CALM, LUMO_FULL_BODY, LUMO_TREATMENT_2 } = servedPictures;

const GutHealthImportanceQuestionOptionKey = {
  DONT_KNOW_MUCH: 'dont_know_much',
  KEEP_IN_MIND: 'keep_in_mind',
  TOP_PRIORITY: 'top_priority',
} as const;

export const createGutHealthImportanceQuestionConfig = defineQuestion(
  'gutHealthImportanceQuestionOptionKey',
  {
    pageName: 'gut_health_importance_question',
    pageTitle: t('onboarding-question.gut-health-importance-question.title'),
    buttonText: t('onboarding-question.gut-health-importance-question.cta'),
    options: [
      option(
        GutHealthImportanceQuestionOptionKey.DONT_KNOW_MUCH,
        t('onboarding-question.gut-health-importance-question.options.dont-know-much'),
        { emoji: '🤷' },
      ),
      option(
        GutHealthImportanceQuestionOptionKey.KEEP_IN_MIND,
        t('onboarding-question.gut-health-importance-question.options.keep-in-mind'),
        { emoji: '👍' },
      ),
      option(
        GutHealthImportanceQuestionOptionKey.TOP_PRIORITY,
        t('onboarding-question.gut-health-importance-question.options.top-priority'),
        { emoji: '💪' },
      ),
    ],
  },
);

export function getGutHealthImportanceResponseTitle(answer: Answer) {
  const { DONT_KNOW_MUCH, KEEP_IN_MIND } = GutHealthImportanceQuestionOptionKey;
  const number = choose(answer, { [DONT_KNOW_MUCH]: 1, [KEEP_IN_MIND]: 2 }, 3);
  return t(`onboarding-question.gut-health-response.title-${number}`);
}

export function getLumoImageEnergyResponseImage(answer: Answer) {
  const { KEEP_IN_MIND, TOP_PRIORITY } = GutHealthImportanceQuestionOptionKey;
  return choose(answer, { [KEEP_IN_MIND]: LUMO_FULL_BODY, [TOP_PRIORITY]: LUMO_TREATMENT_2 }, LUMO_CALM);
}
