import { RewardsBreakdownScreen } from '~/modules/core-loop/screens';
import { lazyScreen } from '~/shared/navigation/lazy-screen';
import type { RootStack } from '~/shared/navigation/root-stack';

import { isStorybookEnabled } from './gallery/is-storybook-enabled';

declare module '~/utils/navigation' {
  interface AppRoutes {
    DevStorybook: undefined;
    DevMenu: undefined;
    DevHaptics: undefined;
    DevLumoScreen: undefined;
    DevUserState: undefined;
    DevPersistedState: undefined;
    DevExpoUpdateLogs: undefined;
    DevKameleoonFlags: undefined;
    UserRequestLogs: undefined;
    DevRewardsAnimations: undefined;
    DevRewardsBreakdownScreen: AppRoutes['RewardsBreakdown'];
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

    // The developer menu links to these routes, but no edition has them. A press only reports that the screen
    // is missing.
    QuizComplete: { quizName: string };
    HomeV2: undefined;
    Upgrade: undefined;
  }
}

const DevStorybookScreen = isStorybookEnabled()
  ? lazyScreen(async () => (await import('./gallery/DevStorybookScreen')).DevStorybookScreen)
  : undefined;
const DevMenuScreen = lazyScreen(async () => (await import('./menu/DevMenuScreen')).DevMenuScreen);
const DevUserStateScreen = lazyScreen(
  async () => (await import('./state/DevUserStateScreen')).DevUserStateScreen,
);
const DevUserRequestLogsScreen = lazyScreen(
  async () => (await import('./logs/DevUserRequestLogsScreen')).DevUserRequestLogsScreen,
);
const DevPersistedStateScreen = lazyScreen(
  async () => (await import('./state/DevPersistedStateScreen')).DevPersistedStateScreen,
);
const DevKameleoonFlagsScreen = lazyScreen(
  async () => (await import('./state/DevKameleoonFlagsScreen')).DevKameleoonFlagsScreen,
);
const DevExpoUpdateLogsScreen = lazyScreen(
  async () => (await import('./logs/DevExpoUpdateLogsScreen')).DevExpoUpdateLogsScreen,
);
const DevUpdateMealPlanScreen = lazyScreen(
  async () => (await import('./set-up/DevUpdateMealPlanScreen')).DevUpdateMealPlanScreen,
);
const DevEdiblesSearchScreen = lazyScreen(
  async () => (await import('./launchers/DevEdiblesSearchScreen')).DevEdiblesSearchScreen,
);
const DevShowSurveyScreen = lazyScreen(
  async () => (await import('./launchers/DevShowSurveyScreen')).DevShowSurveyScreen,
);
const DevProgramsScreen = lazyScreen(
  async () => (await import('./programs/DevProgramsScreen')).DevProgramsScreen,
);
const DevActiveProgramUtilsScreen = lazyScreen(
  async () => (await import('./programs/DevActiveProgramUtilsScreen')).DevActiveProgramUtilsScreen,
);
const DevYourResultsLoadingOptionsScreen = lazyScreen(
  async () =>
    (await import('./launchers/DevYourResultsLoadingOptionsScreen')).DevYourResultsLoadingOptionsScreen,
);
const DevHapticsScreen = lazyScreen(
  async () => (await import('./showcases/DevHapticsScreen')).DevHapticsScreen,
);
const DevLumoScreen = lazyScreen(async () => (await import('./showcases/DevLumoScreen')).DevLumoScreen);
const DevRewardsAnimationsScreen = lazyScreen(
  async () => (await import('./showcases/DevRewardsAnimationsScreen')).DevRewardsAnimationsScreen,
);
const DevStreakHistoryCalendarScreen = lazyScreen(
  async () => (await import('./showcases/DevStreakHistoryCalendarScreen')).DevStreakHistoryCalendarScreen,
);
const DevOnboardingImageCarouselScreen = lazyScreen(
  async () => (await import('./showcases/DevOnboardingImageCarouselScreen')).DevOnboardingImageCarouselScreen,
);
const DevCreateTestUserScreen = lazyScreen(
  async () => (await import('./set-up/DevCreateTestUserScreen')).DevCreateTestUserScreen,
);
const DevUpdateStudyStartDateScreen = lazyScreen(
  async () => (await import('./set-up/DevUpdateStudyStartDateScreen')).DevUpdateStudyStartDateScreen,
);
const DevStartInsightsPhaseScreen = lazyScreen(
  async () => (await import('./set-up/DevStartInsightsPhaseScreen')).DevStartInsightsPhaseScreen,
);

/** Screens for developers and testers. Some of them only exist in the Classic edition. */
export const devScreenGroup = (stack: typeof RootStack, isClassic = false) => (
  <stack.Group>
    {DevStorybookScreen ? <stack.Screen name="DevStorybook" component={DevStorybookScreen} /> : null}
    <stack.Screen name="DevMenu" component={DevMenuScreen} />
    <stack.Screen name="DevUserState" component={DevUserStateScreen} />
    <stack.Screen name="DevPersistedState" component={DevPersistedStateScreen} />
    <stack.Screen name="DevExpoUpdateLogs" component={DevExpoUpdateLogsScreen} />
    <stack.Screen name="DevKameleoonFlags" component={DevKameleoonFlagsScreen} />
    <stack.Screen name="UserRequestLogs" component={DevUserRequestLogsScreen} />
    <stack.Screen name="DevHaptics" component={DevHapticsScreen} />
    <stack.Screen name="DevLumoScreen" component={DevLumoScreen} />
    <stack.Screen name="DevRewardsAnimations" component={DevRewardsAnimationsScreen} />
    <stack.Screen name="DevRewardsBreakdownScreen" component={RewardsBreakdownScreen} />
    <stack.Screen name="DevStreakHistoryCalendar" component={DevStreakHistoryCalendarScreen} />
    <stack.Screen name="DevOnboardingImageCarousel" component={DevOnboardingImageCarouselScreen} />
    {isClassic ? (
      <>
        <stack.Screen name="DevCreateTestUser" component={DevCreateTestUserScreen} />
        <stack.Screen name="DevUpdateStudyStartDate" component={DevUpdateStudyStartDateScreen} />
        <stack.Screen name="DevStartInsightsPhase" component={DevStartInsightsPhaseScreen} />
        <stack.Screen name="DevUpdateMealPlan" component={DevUpdateMealPlanScreen} />
        <stack.Screen name="DevEdiblesSearch" component={DevEdiblesSearchScreen} />
        <stack.Screen name="DevShowSurvey" component={DevShowSurveyScreen} />
        <stack.Screen name="DevPrograms" component={DevProgramsScreen} />
        <stack.Screen name="DevActiveProgramUtils" component={DevActiveProgramUtilsScreen} />
        <stack.Screen name="DevYourResultsLoadingOptions" component={DevYourResultsLoadingOptionsScreen} />
      </>
    ) : null}
  </stack.Group>
);
