import { lazyScreen } from '~/shared/navigation/lazy-screen';
import type { ScreensGroup } from '~/shared/navigation/root-stack';

declare module '~/utils/navigation' {
  interface AppRoutes {
    JournalScreen: undefined;
    FirstTimeLoggingOnboarding: { daysRemaining: number };
    PastLessons: undefined;
  }
}

/**
 * `JournalScreen` is the diary as a tab of the Classic edition. `DiaryWithoutTabs` shows it before the member
 * has tabs.
 */
export const JournalScreen = lazyScreen(async () => (await import('./JournalScreen')).JournalScreen);
export const DiaryWithoutTabs = lazyScreen(async () => (await import('./DiaryWithoutTabs')).DiaryWithoutTabs);
const FirstTimeLoggingOnboarding = lazyScreen(
  async () => (await import('./first-logging/FirstTimeLoggingOnboarding')).FirstTimeLoggingOnboarding,
);
const PastLessonsScreen = lazyScreen(
  async () => (await import('./past-lessons/PastLessonsScreen')).PastLessonsScreen,
);

export const journalScreensGroup: ScreensGroup = (stack) => (
  <stack.Group>
    <stack.Screen name="JournalScreen" component={DiaryWithoutTabs} />
    <stack.Screen name="FirstTimeLoggingOnboarding" component={FirstTimeLoggingOnboarding} />
    <stack.Screen name="PastLessons" component={PastLessonsScreen} />
  </stack.Group>
);
