import { britishAccessDenied } from './access-denied';
import { britishCommunity } from './community';
import { britishCreateAccount } from './create-account';
import { britishFirstMeal } from './first-meal';
import { britishFoodResponses } from './food-responses';
import { britishFirstLogging } from './first-logging';
import { britishNutrition } from './nutrition';
import { britishOnboardingIntro } from './onboarding-intro';
import { britishOnboardingQuiz } from './onboarding-quiz';
import { britishRewards } from './rewards';
import { britishScoreExplanation } from './score-explanation';
import { britishTestJournal } from './test-journal';
import { britishRechargeScore } from './recharge-score';
import { britishFoodDetails } from './food-details';

/** British texts of the features: one line a feature. */
export const britishFeatureTexts = {
  ...britishAccessDenied,
  ...britishCommunity,
  ...britishCreateAccount,
  ...britishFirstMeal,
  ...britishFoodResponses,
  ...britishFirstLogging,
  ...britishTestJournal,
  ...britishNutrition,
  ...britishOnboardingIntro,
  ...britishOnboardingQuiz,
  ...britishRewards,
  ...britishScoreExplanation,
  ...britishRechargeScore,
  ...britishFoodDetails,
};
