import '~/translations/en/onboarding-quiz';
import { t } from '~/translations/i18n';

import { choose, type Answer } from './choose';
import { defineQuestion, option } from './question';

const PlantVarietyOptionKey = {
  FEWER_THAN_TEN: 'fewer_than_10',
  TEN_TO_TWENTY: '10_20',
  TWENTY_TO_THIRTY: '20_30',
  OVER_THIRTY: 'more_than_30',
  NOT_SURE: 'not_sure',
} as const;

export const createPlantVarietyConfig = defineQuestion('plantVarietyOptionKey', {
  pageName: 'plant_variety_question',
  pageTitle: t('onboarding-question.plant-variety-question.title'),
  buttonText: t('onboarding-question.plant-variety-question.cta'),
  options: [
    option(
      PlantVarietyOptionKey.FEWER_THAN_TEN,
      t('onboarding-question.plant-variety-question.options.fewer-than-10'),
      { emoji: '🥦' },
    ),
    option(
      PlantVarietyOptionKey.TEN_TO_TWENTY,
      t('onboarding-question.plant-variety-question.options.ten-to-twenty'),
      { emoji: '🥬' },
    ),
    option(
      PlantVarietyOptionKey.TWENTY_TO_THIRTY,
      t('onboarding-question.plant-variety-question.options.twenty-to-thirty'),
      { emoji: '🥕' },
    ),
    option(
      PlantVarietyOptionKey.OVER_THIRTY,
      t('onboarding-question.plant-variety-question.options.over-thirty'),
      { emoji: '🫐' },
    ),
    option(PlantVarietyOptionKey.NOT_SURE, t('onboarding-question.plant-variety-question.options.unsure'), {
      emoji: '🤷',
    }),
  ],
});

function choosePlantVarietyResponse(answer: Answer) {
  const { FEWER_THAN_TEN, TEN_TO_TWENTY, TWENTY_TO_THIRTY, OVER_THIRTY } = PlantVarietyOptionKey;
  const numbers = {
    [FEWER_THAN_TEN]: 1,
    [TEN_TO_TWENTY]: 2,
    [TWENTY_TO_THIRTY]: 2,
    [OVER_THIRTY]: 3,
  } as const;
  return choose(answer, numbers, 4);
}

export const getPlantVarietyResponseTitle = (answer: Answer) =>
  t(`onboarding-question.plant-variety-response.title-${choosePlantVarietyResponse(answer)}`);

export const getPlantVarietyResponseCTA = (answer: Answer) =>
  t(`onboarding-question.plant-variety-response.cta-${choosePlantVarietyResponse(answer)}`);
