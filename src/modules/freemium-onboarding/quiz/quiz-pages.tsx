import type { AppDispatch } from '~/store/store';
import '~/translations/en/onboarding-quiz';
import { t } from '~/translations/i18n';

import {
  characterPage,
  picturePage,
  questionPage,
  type PageDescription,
} from '../page-templates/page-description';
import {
  createMealCommitmentConfig,
  createStreakCommitmentConfig,
  getMealCommitmentLumoImageUrl,
  getMealCommitmentResponseTitle,
} from '../questions/commitments';
import {
  createFoodChoiceConfidenceQuestionConfig,
  createWorriedProcessedFoodQuestionConfig,
  getFoodChoiceConfidenceResponseTitle,
  getLumoImageFoodChoiceConfidenceResponseImage,
  getWorriedProcessedFoodResponseTitle,
} from '../questions/food-choices';
import {
  createGutHealthImportanceQuestionConfig,
  getGutHealthImportanceResponseTitle,
  getLumoImageEnergyResponseImage,
} from '../questions/gut-health';
import {
  createHealthyEatingBarriersConfig,
  createReadyToMakeChangesQuestionConfig,
  createRewiresBrainConfig,
  getHealthyEatingBarriersResponseImage,
  getHealthyEatingBarriersResponseTitle,
  getReadyToMakeChangesResponseTitle,
  getRewiresBrainResponseTitle,
} from '../questions/habits';
import {
  createPlantVarietyConfig,
  getPlantVarietyResponseCTA,
  getPlantVarietyResponseTitle,
} from '../questions/plant-variety';
import {
  createEnergyQuestionConfig,
  createSleepQuestionConfig,
  getSleepEnergyResponseTitle,
} from '../questions/sleep-and-energy';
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

type Statement =
  | 'regular-mindful-eating'
  | 'build-habit'
  | 'personalise-journey'
  | 'what-is-recharge-score'
  | 'scan-barcodes-with-kiv-app'
  | 'processed-food-advice'
  | 'plant-variety.did-you-know'
  | 'plant-variety.plant-count'
  | 'streak-commitment-response'
  | 'recharge-score';

/** Returns the texts of a page that doesn't depend on the answers. */
const state = (statement: Statement) => ({
  text: t(`freemium-post-core-loop-onboarding.${statement}.title`),
  buttonText: t(`freemium-post-core-loop-onboarding.${statement}.cta`),
});

type Question =
  | 'sleep-energy'
  | 'ready-to-make-changes'
  | 'gut-health'
  | 'food-choices-confidence'
  | 'worried-processed-food'
  | 'rewires-brain'
  | 'healthy-eating-barriers';

/** Returns the texts of a page that responds to the answer to `question`. */
const respond = (question: Question, text: string) => ({
  text,
  buttonText: t(`onboarding-question.${question}-response.cta`),
});

interface Quiz {
  questions: ReturnType<typeof createQuizQuestions>;
  answers: QuizAnswers;
  remindTomorrow: (goToNextPage: () => void) => Promise<void>;
  onFinish: () => void;
}

/** Returns the pages of the quiz: questions, and responses to the answers. */
export function buildQuizPages({ questions, answers, remindTomorrow, onFinish }: Quiz): PageDescription[] {
  const { LUMO_CALM, LUMO_FULL_BODY, LUMO_SCRATCH_HEAD } = servedPictures;
  return [
    picturePage(
      'regular_mindful_eating_changes_things',
      servedPictures.REGULAR_MINDFUL_EATING,
      state('regular-mindful-eating'),
    ),
    characterPage('build_a_habit_together', LUMO_FULL_BODY, state('build-habit')),
    characterPage('lets_personalize_your_journey', LUMO_FULL_BODY, state('personalise-journey')),

    questionPage(questions.sleep, answers.sleep),
    questionPage(questions.energy, answers.energy),
    picturePage(
      'mindful_eating_helps_you_feel_great',
      servedPictures.SLEEP_ENERGY_RESPONSE,
      respond('sleep-energy', getSleepEnergyResponseTitle(answers.sleep, answers.energy)),
    ),

    questionPage(questions.readyToMakeChanges, answers.readyToMakeChanges),
    picturePage(
      'ready_to_make_changes_response',
      servedPictures.READY_TO_MAKE_CHANGES_RESPONSE,
      respond('ready-to-make-changes', getReadyToMakeChangesResponseTitle(answers.readyToMakeChanges)),
    ),
    picturePage('what_is_recharge_score', servedPictures.RECHARGE_SCORE, state('what-is-recharge-score')),

    questionPage(questions.gutHealthImportance, answers.gutHealthImportance),
    characterPage(
      'gut_health_importance_response',
      getLumoImageEnergyResponseImage(answers.gutHealthImportance),
      respond('gut-health', getGutHealthImportanceResponseTitle(answers.gutHealthImportance)),
    ),

    questionPage(questions.foodChoiceConfidence, answers.foodChoiceConfidence),
    characterPage(
      'food_choices_confidence_response',
      getLumoImageFoodChoiceConfidenceResponseImage(answers.foodChoiceConfidence),
      respond('food-choices-confidence', getFoodChoiceConfidenceResponseTitle(answers.foodChoiceConfidence)),
    ),

    questionPage(questions.worriedProcessedFood, answers.worriedProcessedFood),
    characterPage(
      'worried_processed_food_response',
      LUMO_SCRATCH_HEAD,
      respond('worried-processed-food', getWorriedProcessedFoodResponseTitle(answers.worriedProcessedFood)),
    ),
    picturePage(
      'scan_barcodes_with_kiv_app',
      servedPictures.SCAN_BARCODES_WITH_KIV_APP,
      state('scan-barcodes-with-kiv-app'),
    ),
    characterPage('processed_food_advice', LUMO_CALM, state('processed-food-advice')),

    characterPage('did_you_know_30_plants', LUMO_CALM, state('plant-variety.did-you-know')),
    characterPage('build_plant_variety_together', LUMO_CALM, state('plant-variety.plant-count')),
    questionPage(questions.plantVariety, answers.plantVariety, 'plant_diversity_question'),
    picturePage('plant_diversity_response', servedPictures.PLANT_VARIETY_RESPONSE, {
      text: getPlantVarietyResponseTitle(answers.plantVariety),
      buttonText: getPlantVarietyResponseCTA(answers.plantVariety),
    }),

    questionPage(questions.rewiresBrain, answers.rewiresBrain, 'mindful_meals_rewire_brain_question'),
    characterPage(
      'mindful_meals_rewire_brain_response',
      LUMO_CALM,
      respond('rewires-brain', getRewiresBrainResponseTitle()),
    ),

    questionPage(questions.mealCommitment, answers.mealCommitment),
    characterPage('meal_commitment_response', getMealCommitmentLumoImageUrl(answers.mealCommitment), {
      text: getMealCommitmentResponseTitle(answers.mealCommitment),
      buttonText: t('onboarding-question.meal-commitment-response.cta-2'),
      onPress: remindTomorrow,
      secondaryButtonText: t('onboarding-question.meal-commitment-response.cta-1'),
    }),

    questionPage(questions.healthyEatingBarriers, answers.healthyEatingBarriers),
    characterPage(
      'healthy_eating_barriers_response',
      getHealthyEatingBarriersResponseImage(answers.healthyEatingBarriers),
      respond(
        'healthy-eating-barriers',
        getHealthyEatingBarriersResponseTitle(answers.healthyEatingBarriers),
      ),
    ),

    questionPage(questions.streakCommitment, answers.streakCommitment),
    characterPage('streak_commitment_response', LUMO_FULL_BODY, state('streak-commitment-response')),
    picturePage('unlock_recharge_score_tomorrow', servedPictures.RECHARGE_SCORE_PREVIEW, {
      ...state('recharge-score'),
      renderBottomContent: () => <RechargeCountdown />,
      onPress: onFinish,
    }),
  ];
}
