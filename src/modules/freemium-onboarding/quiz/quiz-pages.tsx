import type { AppDispatch } from '~/store/store';
import { t } from '~/translations/i18n';

import {
  characterPage,
  imagePage,
  questionPage,
  type PageDescription,
} from '../page-templates/page-description';
import { PagePicture } from '../page-templates/PagePicture';
import { createMealCommitmentConfig, createStreakCommitmentConfig } from '../questions/commitments';
import {
  createEnergyQuestionConfig,
  createFoodChoiceConfidenceQuestionConfig,
  createGutHealthImportanceQuestionConfig,
  createHealthyEatingBarriersConfig,
  createPlantVarietyConfig,
  createReadyToMakeChangesQuestionConfig,
  createRewiresBrainConfig,
  createSleepQuestionConfig,
  createWorriedProcessedFoodQuestionConfig,
} from '../questions/quiz-questions';
import {
  getFoodChoiceConfidenceResponseTitle,
  getGutHealthImportanceResponseTitle,
  getHealthyEatingBarriersResponseImage,
  getHealthyEatingBarriersResponseTitle,
  getLumoImageEnergyResponseImage,
  getLumoImageFoodChoiceConfidenceResponseImage,
  getMealCommitmentLumoImageUrl,
  getMealCommitmentResponseTitle,
  getPlantVarietyResponseCTA,
  getPlantVarietyResponseTitle,
  getReadyToMakeChangesResponseTitle,
  getRewiresBrainResponseTitle,
  getSleepEnergyResponseTitle,
  getWorriedProcessedFoodResponseTitle,
} from '../questions/response-rules';
import { servedPictures } from '../served-pictures';
import { RechargeCountdown } from './RechargeCountdown';
import type { QuizAnswers } from './use-quiz-answers';

export const createQuizQuestions = (dispatch: AppDispatch) => ({
  sleep: createSleepQuestionConfig(dispatch),
  energy: createEnergyQuestionConfig(dispatch),
  readyToMakeChanges: createReadyToMakeChangesQuestionConfig(dispatch),
  gutHealthImportance: createGutHealthImportanceQuestionConfig(dispatch),
  foodChoiceConfidence: createFoodChoiceConfidenceQuestionConfig(dispatch),
  worriedProcessedFood: createWorriedProcessedFoodQuestionConfig(dispatch),
  plantVariety: createPlantVarietyConfig(dispatch),
  rewiresBrain: createRewiresBrainConfig(dispatch),
  mealCommitment: createMealCommitmentConfig(dispatch),
  healthyEatingBarriers: createHealthyEatingBarriersConfig(dispatch),
  streakCommitment: createStreakCommitmentConfig(dispatch),
});

interface Quiz {
  questions: ReturnType<typeof createQuizQuestions>;
  answers: QuizAnswers;
  remindTomorrow: (goToNextPage: () => void) => Promise<void>;
  onFinish: () => void;
}

/** Questions, and what Lumo makes of the answers. */
export function buildQuizPages({ questions, answers, remindTomorrow, onFinish }: Quiz): PageDescription[] {
  const { LUMO_CALM, LUMO_FULL_BODY, LUMO_SCRATCH_HEAD } = servedPictures;
  return [
    imagePage(
      'regular_mindful_eating_changes_things',
      t('freemium-post-core-loop-onboarding.regular-mindful-eating.title'),
      <PagePicture source={servedPictures.REGULAR_MINDFUL_EATING} />,
      { buttonText: t('freemium-post-core-loop-onboarding.regular-mindful-eating.cta') },
    ),
    characterPage(
      'build_a_habit_together',
      t('freemium-post-core-loop-onboarding.build-habit.title'),
      LUMO_FULL_BODY,
      { buttonText: t('freemium-post-core-loop-onboarding.build-habit.cta') },
    ),
    characterPage(
      'lets_personalize_your_journey',
      t('freemium-post-core-loop-onboarding.personalise-journey.title'),
      LUMO_FULL_BODY,
      { buttonText: t('freemium-post-core-loop-onboarding.personalise-journey.cta') },
    ),

    questionPage(questions.sleep, answers.sleep),
    questionPage(questions.energy, answers.energy),
    imagePage(
      'mindful_eating_helps_you_feel_great',
      getSleepEnergyResponseTitle(answers.sleep, answers.energy),
      <PagePicture source={servedPictures.SLEEP_ENERGY_RESPONSE} />,
      { buttonText: t('onboarding-question.sleep-energy-response.cta') },
    ),

    questionPage(questions.readyToMakeChanges, answers.readyToMakeChanges),
    imagePage(
      'ready_to_make_changes_response',
      getReadyToMakeChangesResponseTitle(answers.readyToMakeChanges),
      <PagePicture source={servedPictures.READY_TO_MAKE_CHANGES_RESPONSE} />,
      { buttonText: t('onboarding-question.ready-to-make-changes-response.cta') },
    ),
    imagePage(
      'what_is_recharge_score',
      t('freemium-post-core-loop-onboarding.what-is-recharge-score.title'),
      <PagePicture source={servedPictures.RECHARGE_SCORE} />,
      { buttonText: t('freemium-post-core-loop-onboarding.what-is-recharge-score.cta') },
    ),

    questionPage(questions.gutHealthImportance, answers.gutHealthImportance),
    characterPage(
      'gut_health_importance_response',
      getGutHealthImportanceResponseTitle(answers.gutHealthImportance),
      getLumoImageEnergyResponseImage(answers.gutHealthImportance),
      { buttonText: t('onboarding-question.gut-health-response.cta') },
    ),

    questionPage(questions.foodChoiceConfidence, answers.foodChoiceConfidence),
    characterPage(
      'food_choices_confidence_response',
      getFoodChoiceConfidenceResponseTitle(answers.foodChoiceConfidence),
      getLumoImageFoodChoiceConfidenceResponseImage(answers.foodChoiceConfidence),
      { buttonText: t('onboarding-question.food-choices-confidence-response.cta') },
    ),

    questionPage(questions.worriedProcessedFood, answers.worriedProcessedFood),
    characterPage(
      'worried_processed_food_response',
      getWorriedProcessedFoodResponseTitle(answers.worriedProcessedFood),
      LUMO_SCRATCH_HEAD,
      { buttonText: t('onboarding-question.worried-processed-food-response.cta') },
    ),
    imagePage(
      'scan_barcodes_with_kiv_app',
      t('freemium-post-core-loop-onboarding.scan-barcodes-with-kiv-app.title'),
      <PagePicture source={servedPictures.SCAN_BARCODES_WITH_KIV_APP} />,
      { buttonText: t('freemium-post-core-loop-onboarding.scan-barcodes-with-kiv-app.cta') },
    ),
    characterPage(
      'processed_food_advice',
      t('freemium-post-core-loop-onboarding.processed-food-advice.title'),
      LUMO_CALM,
      { buttonText: t('freemium-post-core-loop-onboarding.processed-food-advice.cta') },
    ),

    characterPage(
      'did_you_know_30_plants',
      t('freemium-post-core-loop-onboarding.plant-variety.did-you-know.title'),
      LUMO_CALM,
      { buttonText: t('freemium-post-core-loop-onboarding.plant-variety.did-you-know.cta') },
    ),
    characterPage(
      'build_plant_variety_together',
      t('freemium-post-core-loop-onboarding.plant-variety.plant-count.title'),
      LUMO_CALM,
      { buttonText: t('freemium-post-core-loop-onboarding.plant-variety.plant-count.cta') },
    ),
    questionPage(questions.plantVariety, answers.plantVariety, 'plant_diversity_question'),
    imagePage(
      'plant_diversity_response',
      getPlantVarietyResponseTitle(answers.plantVariety),
      <PagePicture source={servedPictures.PLANT_VARIETY_RESPONSE} />,
      { buttonText: getPlantVarietyResponseCTA(answers.plantVariety) },
    ),

    questionPage(questions.rewiresBrain, answers.rewiresBrain, 'mindful_meals_rewire_brain_question'),
    characterPage('mindful_meals_rewire_brain_response', getRewiresBrainResponseTitle(), LUMO_CALM, {
      buttonText: t('onboarding-question.rewires-brain-response.cta'),
    }),

    questionPage(questions.mealCommitment, answers.mealCommitment),
    characterPage(
      'meal_commitment_response',
      getMealCommitmentResponseTitle(answers.mealCommitment),
      getMealCommitmentLumoImageUrl(answers.mealCommitment),
      {
        buttonText: t('onboarding-question.meal-commitment-response.cta-2'),
        onPress: remindTomorrow,
        secondaryButtonText: t('onboarding-question.meal-commitment-response.cta-1'),
      },
    ),

    questionPage(questions.healthyEatingBarriers, answers.healthyEatingBarriers),
    characterPage(
      'healthy_eating_barriers_response',
      getHealthyEatingBarriersResponseTitle(answers.healthyEatingBarriers),
      getHealthyEatingBarriersResponseImage(answers.healthyEatingBarriers),
      { buttonText: t('onboarding-question.healthy-eating-barriers-response.cta') },
    ),

    questionPage(questions.streakCommitment, answers.streakCommitment),
    characterPage(
      'streak_commitment_response',
      t('freemium-post-core-loop-onboarding.streak-commitment-response.title'),
      LUMO_FULL_BODY,
      { buttonText: t('freemium-post-core-loop-onboarding.streak-commitment-response.cta') },
    ),
    imagePage(
      'unlock_recharge_score_tomorrow',
      t('freemium-post-core-loop-onboarding.recharge-score.title'),
      <PagePicture source={servedPictures.RECHARGE_SCORE_PREVIEW} />,
      {
        buttonText: t('freemium-post-core-loop-onboarding.recharge-score.cta'),
        renderBottomContent: () => <RechargeCountdown />,
        onPress: onFinish,
      },
    ),
  ];
}
