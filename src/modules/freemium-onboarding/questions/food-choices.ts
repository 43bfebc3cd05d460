import '~/translations/en/onboarding-quiz';
import { t } from '~/translations/i18n';

import { servedPictures } from '../served-pictures';
import { choose, type Answer } from './choose';
import { defineQuestion, option } from './question';

const { LUMO_CALM, LUMO_FULL_BODY, LUMO_TREATMENT_2 } = servedPictures;

const FoodChoicesConfidenceQuestionOptionKey = {
  NOT_CONFIDENT: 'not_confident',
  UNSURE: 'unsure',
  SOMEWHAT_CONFIDENT: 'somewhat_confident',
  PRETTY_CONFIDENT: 'pretty_confident',
  VERY_CONFIDENT: 'very_confident',
} as const;

export const createFoodChoiceConfidenceQuestionConfig = defineQuestion(
  'foodChoicesConfidenceQuestionOptionKey',
  {
    pageName: 'food_choices_confidence_question',
    pageTitle: t('onboarding-question.food-choices-confidence-question.title'),
    buttonText: t('onboarding-question.food-choices-confidence-question.cta'),
    options: [
      option(
        FoodChoicesConfidenceQuestionOptionKey.NOT_CONFIDENT,
        t('onboarding-question.food-choices-confidence-question.options.not-confident'),
        { emoji: '😬' },
      ),
      option(
        FoodChoicesConfidenceQuestionOptionKey.UNSURE,
        t('onboarding-question.food-choices-confidence-question.options.unsure'),
        { emoji: '😐' },
      ),
      option(
        FoodChoicesConfidenceQuestionOptionKey.SOMEWHAT_CONFIDENT,
        t('onboarding-question.food-choices-confidence-question.options.somewhat-confident'),
        { emoji: '🙂' },
      ),
      option(
        FoodChoicesConfidenceQuestionOptionKey.PRETTY_CONFIDENT,
        t('onboarding-question.food-choices-confidence-question.options.pretty-confident'),
        { emoji: '😊' },
      ),
      option(
        FoodChoicesConfidenceQuestionOptionKey.VERY_CONFIDENT,
        t('onboarding-question.food-choices-confidence-question.options.very-confident'),
        { emoji: '💪' },
      ),
    ],
  },
);

export function getFoodChoiceConfidenceResponseTitle(answer: Answer) {
  const { NOT_CONFIDENT, UNSURE, SOMEWHAT_CONFIDENT } = FoodChoicesConfidenceQuestionOptionKey;
  const number = choose(answer, { [NOT_CONFIDENT]: 1, [UNSURE]: 1, [SOMEWHAT_CONFIDENT]: 2 }, 3);
  return t(`onboarding-question.food-choices-confidence-response.title-${number}`);
}

export function getLumoImageFoodChoiceConfidenceResponseImage(answer: Answer) {
  const { SOMEWHAT_CONFIDENT, PRETTY_CONFIDENT, VERY_CONFIDENT } = FoodChoicesConfidenceQuestionOptionKey;
  const pictures = {
    [SOMEWHAT_CONFIDENT]: LUMO_CALM,
    [PRETTY_CONFIDENT]: LUMO_TREATMENT_2,
    [VERY_CONFIDENT]: LUMO_TREATMENT_2,
  };
  return choose(answer, pictures, LUMO_FULL_BODY);
}

const WorriedProcessedFoodQuestionOptionKey = {
  VERY_CONCERNED: 'very_concerned',
  AVOID: 'avoid',
  NOT_MUCH: 'not_much',
} as const;

export const createWorriedProcessedFoodQuestionConfig = defineQuestion(
  'worriedProcessedFoodQuestionOptionKey',
  {
    pageName: 'worried_processed_food_question',
    pageTitle: t('onboarding-question.worried-processed-food-question.title'),
    buttonText: t('onboarding-question.worried-processed-food-question.cta'),
    options: [
      option(
        WorriedProcessedFoodQuestionOptionKey.VERY_CONCERNED,
        t('onboarding-question.worried-processed-food-question.options.very-concerned'),
        { emoji: '😤' },
      ),
      option(
        WorriedProcessedFoodQuestionOptionKey.AVOID,
        t('onboarding-question.worried-processed-food-question.options.avoid'),
        { emoji: '😟' },
      ),
      option(
        WorriedProcessedFoodQuestionOptionKey.NOT_MUCH,
        t('onboarding-question.worried-processed-food-question.options.not-much'),
        { emoji: '🤷' },
      ),
    ],
  },
);

export function getWorriedProcessedFoodResponseTitle(answer: Answer) {
  const { VERY_CONCERNED, AVOID } = WorriedProcessedFoodQuestionOptionKey;
  const number = choose(answer, { [VERY_CONCERNED]: 1, [AVOID]: 2 }, 3);
  return t(`onboarding-question.worried-processed-food-response.title-${number}`);
}
