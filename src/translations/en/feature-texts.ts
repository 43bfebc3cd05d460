import { appMessages } from './app-messages';
import { companion } from './companion';
import { fastingInfo } from './fasting-info';
import { firstLogging } from './first-logging';
import { journalNotes } from './journal-notes';
import { logGutTransitTime } from './log-gut-transit-time';
import { microbiomeRetest } from './microbiome-retest';
import { planProgress } from './plan-progress';
import { resultsTimeline } from './results-timeline';
import { accessDenied } from './access-denied';
import { addMeal } from './add-meal';
import { appModal } from './app-modal';
import { appUpdates } from './app-updates';
import { barcodeScan } from './barcode-scan';
import { bloodTestTask } from './blood-test-task';
import { classicSplash } from './classic-splash';
import { community } from './community';
import { communityChat } from './community-chat';
import { createAccount } from './create-account';
import { createRecipes } from './create-recipes';
import { eatablesSearch } from './eatables-search';
import { firstMeal } from './first-meal';
import { firstName } from './first-name';
import { foodSearch } from './food-search';
import { foodResponses } from './food-responses';
import { foodSubmission } from './food-submission';
import { freemiumFeedback } from './freemium-feedback';
import { freemiumHome } from './freemium-home';
import { freemiumList } from './freemium-list';
import { freemiumScores } from './freemium-scores';
import { genericForm } from './generic-form';
import { journal } from './journal';
import { kitOnboarding } from './kit-onboarding';
import { loggingOnboarding } from './logging-onboarding';
import { mealConfirmation } from './meal-confirmation';
import { mealLogging } from './meal-logging';
import { membership } from './membership';
import { mindfulEatingStreak } from './mindful-eating-streak';
import { notifications } from './notifications';
import { npsSurvey } from './nps-survey';
import { nutrition } from './nutrition';
import { passwordReset } from './password-reset';
import { onboardingIntro } from './onboarding-intro';
import { onboardingQuiz } from './onboarding-quiz';
import { photoCapture } from './photo-capture';
import { plantsCounter } from './plants-counter';
import { recipeDetails } from './recipe-details';
import { recipeImport } from './recipe-import';
import { programs } from './programs';
import { referral } from './referral';
import { rewards } from './rewards';
import { scoreExplanation } from './score-explanation';
import { searchScreen } from './search-screen';
import { setMeals } from './set-meals';
import { storyVideo } from './story-video';
import { streakHistory } from './streak-history';
import { streakRepair } from './streak-repair';
import { studyStartDate } from './study-start-date';
import { testJournal } from './test-journal';
import { todo } from './todo';
import { unsavedChanges } from './unsaved-changes';
import { userSettings } from './user-settings';
import { weeklyPlan } from './weekly-plan';
import { rechargeScore } from './recharge-score';
import { foodDetails } from './food-details';

/** All other texts, loaded behind the splash: one line a feature. */
export const featureTexts = {
  ...appMessages,
  ...companion,
  ...fastingInfo,
  ...firstLogging,
  ...journalNotes,
  ...logGutTransitTime,
  ...microbiomeRetest,
  ...planProgress,
  ...resultsTimeline,
  ...addMeal,
  ...appModal,
  ...appUpdates,
  ...community,
  ...communityChat,
  ...createAccount,
  ...createRecipes,
  ...eatablesSearch,
  ...firstMeal,
  ...firstName,
  ...onboardingIntro,
  ...onboardingQuiz,
  ...barcodeScan,
  ...foodSearch,
  ...foodResponses,
  ...foodSubmission,
  ...freemiumFeedback,
  ...freemiumHome,
  ...freemiumList,
  ...freemiumScores,
  ...genericForm,
  ...journal,
  ...kitOnboarding,
  ...loggingOnboarding,
  ...mealConfirmation,
  ...mealLogging,
  ...membership,
  ...mindfulEatingStreak,
  ...notifications,
  ...npsSurvey,
  ...nutrition,
  ...bloodTestTask,
  ...photoCapture,
  ...plantsCounter,
  ...rewards,
  ...searchScreen,
  ...scoreExplanation,
  ...setMeals,
  ...storyVideo,
  ...streakHistory,
  ...streakRepair,
  ...studyStartDate,
  ...testJournal,
  ...todo,
  ...unsavedChanges,
  ...accessDenied,
  ...classicSplash,
  ...passwordReset,
  ...recipeDetails,
  ...recipeImport,
  ...programs,
  ...referral,
  ...userSettings,
  ...weeklyPlan,
  ...rechargeScore,
  ...foodDetails,
};
