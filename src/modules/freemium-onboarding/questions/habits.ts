import '~/translations/en/onboarding-quiz';
import { t } from '~/translations/i18n';

import { servedPictures } from '../served-pictures';
import { choose, type Answer } from './choose';
import { defineQuestion, option } from './question';

const { LUMO_CALM, LUMO_FULL_BODY } = servedPictures;

const ReadyToMakeChangesQuestionOptionKey = {
  READY: 'ready',
  CURIOUS: 'curious',
  NOT_READY: 'not_ready',
} as const;

export const createReadyToMakeChangesQuestionConfig = defineQuestion('readyToMakeChangesQuestionOptionKey', {
  pageName: 'ready_to_make_changes_question',
  pageTitle: t('onboarding-question.ready-to-make-changes-question.title'),
  buttonText: t('onboarding-question.ready-to-make-changes-question.cta'),
  options: [
    option(
      ReadyToMakeChangesQuestionOptionKey.READY,
      t('onboarding-question.ready-to-make-changes-question.options.ready'),
      { emoji: '💪' },
    ),
    option(
      ReadyToMakeChangesQuestionOptionKey.CURIOUS,
      t('onboarding-question.ready-to-make-changes-question.options.curious'),
      { emoji: '🤔' },
    ),
    option(
      ReadyToMakeChangesQuestionOptionKey.NOT_READY,
      t('onboarding-question.ready-to-make-changes-question.options.not-ready'),
      { emoji: '😕' },
    ),
  ],
});

export function getReadyToMakeChangesResponseTitle(answer: Answer) {
  const { READY, CURIOUS } = ReadyToMakeChangesQuestionOptionKey;
  const number = choose(answer, { [READY]: 1, [CURIOUS]: 2 }, 3);
  return t(`onboarding-question.ready-to-make-changes-response.title-${number}`);
}

const RewiresBrainOptionKey = {
  MIND_BLOWN: 'mind_blown',
  DIDNT_KNOW: 'didnt_know',
  PRETTY_COOL: 'pretty_cool',
} as const;

export const createRewiresBrainConfig = defineQuestion('rewiresBrainOptionKey', {
  pageName: 'rewires_brain_question',
  pageTitle: t('onboarding-question.rewires-brain-question.title'),
  buttonText: t('onboarding-question.rewires-brain-question.cta'),
  options: [
    option(
      RewiresBrainOptionKey.MIND_BLOWN,
      t('onboarding-question.rewires-brain-question.options.mind-blown'),
      { emoji: '🤯' },
    ),
    option(
      RewiresBrainOptionKey.DIDNT_KNOW,
      t('onboarding-question.rewires-brain-question.options.didnt-know'),
      { emoji: '🤔' },
    ),
    option(RewiresBrainOptionKey.PRETTY_COOL, t('onboarding-question.rewires-brain-question.options.cool'), {
      emoji: '✅',
    }),
  ],
});

export const getRewiresBrainResponseTitle = () => t('onboarding-question.rewires-brain-response.title');

const HealthyEatingBarriersOptionKey = {
  FORGET: 'forget',
  MOTIVATION: 'lose_motivation',
  BUSY: 'busy',
  OTHER: 'something_else',
} as const;

export const createHealthyEatingBarriersConfig = defineQuestion('healthyEatingBarriersOptionKey', {
  pageName: 'healthy_eating_barriers_question',
  pageTitle: t('onboarding-question.healthy-eating-barriers-question.title'),
  buttonText: t('onboarding-question.healthy-eating-barriers-question.cta'),
  options: [
    option(
      HealthyEatingBarriersOptionKey.FORGET,
      t('onboarding-question.healthy-eating-barriers-question.options.forget'),
      { emoji: '😶' },
    ),
    option(
      HealthyEatingBarriersOptionKey.MOTIVATION,
      t('onboarding-question.healthy-eating-barriers-question.options.motivation'),
      { emoji: '😩' },
    ),
    option(
      HealthyEatingBarriersOptionKey.BUSY,
      t('onboarding-question.healthy-eating-barriers-question.options.busy'),
      { emoji: '⏰' },
    ),
    option(
      HealthyEatingBarriersOptionKey.OTHER,
      t('onboarding-question.healthy-eating-barriers-question.options.other'),
      { emoji: '🤷' },
    ),
  ],
});

export function getHealthyEatingBarriersResponseTitle(answer: Answer) {
  const { MOTIVATION, BUSY, OTHER } = HealthyEatingBarriersOptionKey;
  const number = choose(answer, { [MOTIVATION]: 2, [BUSY]: 3, [OTHER]: 4 }, 1);
  return t(`onboarding-question.healthy-eating-barriers-response.title-${number}`);
}

export function getHealthyEatingBarriersResponseImage(answer: Answer) {
  const { FORGET, MOTIVATION, BUSY } = HealthyEatingBarriersOptionKey;
  return [FORGET, MOTIVATION, BUSY].some((barrier) => barrier === answer) ? LUMO_FULL_BODY : LUMO_CALM;
}
