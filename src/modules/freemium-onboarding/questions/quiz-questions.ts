import { t } from '~/translations/i18n';

import { defineQuestion, option } from './question';

export const SleepQuestionOptionKey = {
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

export const EnergyQuestionOptionKey = {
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

export const ReadyToMakeChangesQuestionOptionKey = {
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

export const GutHealthImportanceQuestionOptionKey = {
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

export const FoodChoicesConfidenceQuestionOptionKey = {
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

export const WorriedProcessedFoodQuestionOptionKey = {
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

export const PlantVarietyOptionKey = {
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

export const RewiresBrainOptionKey = {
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

export const HealthyEatingBarriersOptionKey = {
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
