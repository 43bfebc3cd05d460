import { addMeal } from './add-meal';
import { appModal } from './app-modal';
import { appUpdates } from './app-updates';
import { barcodeScan } from './barcode-scan';
import { bloodTestTask } from './blood-test-task';
import { eatablesSearch } from './eatables-search';
import { foodSubmission } from './food-submission';
import { freemiumFeedback } from './freemium-feedback';
import { freemiumHome } from './freemium-home';
import { freemiumScores } from './freemium-scores';
import { journal } from './journal';
import { mealConfirmation } from './meal-confirmation';
import { membership } from './membership';
import { mindfulEatingStreak } from './mindful-eating-streak';
import { notifications } from './notifications';
import { nutrition } from './nutrition';
import { photoCapture } from './photo-capture';
import { plantsCounter } from './plants-counter';
import { rewards } from './rewards';
import { searchScreen } from './search-screen';
import { scoreExplanation } from './score-explanation';
import { setMeals } from './set-meals';
import { streakHistory } from './streak-history';
import { streakRepair } from './streak-repair';
import { studyStartDate } from './study-start-date';
import { todo } from './todo';
import { unsavedChanges } from './unsaved-changes';

/** All other texts, loaded behind the splash: one line a feature. */
export const featureTexts = {
  ...addMeal,
  ...appModal,
  ...appUpdates,
  ...eatablesSearch,
  ...barcodeScan,
  ...foodSubmission,
  ...freemiumFeedback,
  ...freemiumHome,
  ...freemiumScores,
  ...journal,
  ...mealConfirmation,
  ...membership,
  ...mindfulEatingStreak,
  ...notifications,
  ...nutrition,
  ...bloodTestTask,
  ...photoCapture,
  ...plantsCounter,
  ...rewards,
  ...searchScreen,
  ...scoreExplanation,
  ...setMeals,
  ...streakHistory,
  ...streakRepair,
  ...studyStartDate,
  ...todo,
  ...unsavedChanges,
};
