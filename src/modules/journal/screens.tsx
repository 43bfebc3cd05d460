import { lazyScreen } from '~/shared/navigation/lazy-screen';
import { placeholderScreens } from '~/shared/navigation/placeholder-screens';
import type { ScreensGroup } from '~/shared/navigation/root-stack';

declare module '~/utils/navigation' {
  interface AppRoutes {
    JournalScreen: undefined;
    FirstTimeLoggingOnboarding: { daysRemaining: number };
    PastLessons: undefined;
  }
}

/** The diary: a tab of the Classic edition, and a screen of its own before there are tabs to choose from. */
export const JournalScreen = lazyScreen(async () => (await import('./JournalScreen')).JournalScreen);

export const journalScreensGroup: ScreensGroup = (stack) => (
  <stack.Group>
    <stack.Screen name="JournalScreen" component={JournalScreen} />
    {placeholderScreens(stack, ['FirstTimeLoggingOnboarding', 'PastLessons'])}
  </stack.Group>
);
