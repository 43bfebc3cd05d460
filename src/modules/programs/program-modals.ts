import { lazyScreen } from '~/shared/navigation/lazy-screen';

/** The programme components for the app modal, by modal type. */
export const programModals = {
  PROGRAM_CHALLENGE_OPTIONS: lazyScreen(
    async () => (await import('./challenge/ProgramChallengeOptions')).ProgramChallengeOptions,
  ),
  PROGRAM_COMPLETE: lazyScreen(async () => (await import('./celebrations/ProgramComplete')).ProgramComplete),
  PROGRAM_LEVEL_COMPLETE: lazyScreen(
    async () => (await import('./celebrations/ProgramLevelComplete')).ProgramLevelComplete,
  ),
  PROGRAM_ONBOARDING: lazyScreen(
    async () => (await import('./celebrations/ProgramOnboarding')).ProgramOnboarding,
  ),
  PROGRAM_TASK_COMPLETE: lazyScreen(
    async () => (await import('./celebrations/ProgramTaskComplete')).ProgramTaskComplete,
  ),
  START_LOGGING_MEAL_TYPE_PICKER: lazyScreen(
    async () => (await import('./challenge/StartLoggingMealTypePicker')).StartLoggingMealTypePicker,
  ),
};
