import { appModal } from './app-modal';
import { bloodTestTask } from './blood-test-task';
import { freemiumHome } from './freemium-home';
import { journal } from './journal';
import { membership } from './membership';
import { notifications } from './notifications';
import { setMeals } from './set-meals';
import { studyStartDate } from './study-start-date';
import { todo } from './todo';
import { unsavedChanges } from './unsaved-changes';

/** All other texts, loaded behind the splash: one line a feature. */
export const featureTexts = {
  ...appModal,
  ...freemiumHome,
  ...journal,
  ...membership,
  ...notifications,
  ...bloodTestTask,
  ...setMeals,
  ...studyStartDate,
  ...todo,
  ...unsavedChanges,
};
