import '~/translations/en/onboarding-quiz';
import { t } from '~/translations/i18n';

import type { Answer } from './choose';
import { defineQuestion, option } from './question';

const SleepQuestionOptionKey = {
  STRUGGLE: 'struggle',
  OK: 'okay',
  SOLID: 'solid',
} as const;

export const createSleepQuestionConfig = defineQuestion('sleepQuestionOptionKey', {
  pageName: 'sleep_question',
  pageTitle: t('onboarding-question.sleep-question.title'),
  buttonText: t('onboarding-question.sleep-question.cta'),
  options: [
    option(SleepQuestionOptionKey.STRUGGLE, t('onboarding-question.sleep-question.options.struggle'), {
      emoji: '😴',
    }),
    option(SleepQuestionOptionKey.OK, t('onboarding-question.sleep-question.options.ok'), { emoji: '😐' }),
    option(SleepQuestionOptionKey.SOLID, t('onboarding-question.sleep-question.options.solid'), {
      emoji: '😊',
    }),
  ],
});

const EnergyQuestionOptionKey = {
  YES: 'yes',
  SOMETIMES: 'sometimes',
  NOPE: 'nope',
} as const;

export const createEnergyQuestionConfig = defineQuestion('energyQuestionOptionKey', {
  pageName: 'energy_question',
  pageTitle: t('onboarding-question.energy-question.title'),
  buttonText: t('onboarding-question.energy-question.cta'),
  options: [
    option(EnergyQuestionOptionKey.YES, t('onboarding-question.energy-question.options.yes'), {
      emoji: '🪫',
    }),
    option(EnergyQuestionOptionKey.SOMETIMES, t('onboarding-question.energy-question.options.sometimes'), {
      emoji: '😵‍💫',
    }),
    option(EnergyQuestionOptionKey.NOPE, t('onboarding-question.energy-question.options.nope'), {
      emoji: '💪',
    }),
  ],
});

export const getSleepEnergyResponseTitle = (sleep: Answer, energy: Answer) =>
  sleep === SleepQuestionOptionKey.SOLID && energy === EnergyQuestionOptionKey.NOPE
    ? t('onboarding-question.sleep-energy-response.title-2')
    : t('onboarding-question.sleep-energy-response.title-1');
