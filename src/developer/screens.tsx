import { lazyScreen } from '~/shared/navigation/lazy-screen';
import { placeholderScreens } from '~/shared/navigation/placeholder-screens';
import type { RootStack } from '~/shared/navigation/root-stack';

declare module '~/utils/navigation' {
  interface AppRoutes {
    DevMenu: undefined;
    DevHaptics: undefined;
    DevLumoScreen: undefined;
    DevUserState: undefined;
    DevPersistedState: undefined;
    DevExpoUpdateLogs: undefined;
    DevKameleoonFlags: undefined;
    UserRequestLogs: undefined;
    DevRewardsAnimations: undefined;
    DevRewardsBreakdownScreen: undefined;
    DevStreakHistoryCalendar: undefined;
    DevOnboardingImageCarousel: undefined;
    DevCreateTestUser: undefined;
    DevUpdateStudyStartDate: undefined;
    DevStartInsightsPhase: undefined;
    DevUpdateMealPlan: undefined;
    DevEdiblesSearch: undefined;
    DevShowSurvey: undefined;
    DevPrograms: undefined;
    DevActiveProgramUtils: undefined;
    DevYourResultsLoadingOptions: undefined;
  }
}

const DevMenuScreen = lazyScreen(async () => (await import('./menu/DevMenuScreen')).DevMenuScreen);

/** Tools for developers and testers; some are about the Classic edition alone. */
export const devScreenGroup = (stack: typeof RootStack, isClassic = false) => (
  <stack.Group>
    <stack.Screen name="DevMenu" component={DevMenuScreen} />
    {placeholderScreens(stack, [
      'DevHaptics',
      'DevLumoScreen',
      'DevUserState',
      'DevPersistedState',
      'DevExpoUpdateLogs',
      'DevKameleoonFlags',
      'UserRequestLogs',
      'DevRewardsAnimations',
      'DevRewardsBreakdownScreen',
      'DevStreakHistoryCalendar',
      'DevOnboardingImageCarousel',
    ])}
    {isClassic
      ? placeholderScreens(stack, [
          'DevCreateTestUser',
          'DevUpdateStudyStartDate',
          'DevStartInsightsPhase',
          'DevUpdateMealPlan',
          'DevEdiblesSearch',
          'DevShowSurvey',
          'DevPrograms',
          'DevActiveProgramUtils',
          'DevYourResultsLoadingOptions',
        ])
      : null}
  </stack.Group>
);
