import { lazyScreen } from '~/shared/navigation/lazy-screen';
import type { ScreensGroup } from '~/shared/navigation/root-stack';

declare module '~/utils/navigation' {
  interface AppRoutes {
    StreakHistory: undefined;
  }
}

const StreakHistoryScreen = lazyScreen(
  async () => (await import('./StreakHistoryScreen')).StreakHistoryScreen,
);

export const streakHistoryScreenGroup: ScreensGroup = (stack) => (
  <stack.Group>
    <stack.Screen name="StreakHistory" component={StreakHistoryScreen} />
  </stack.Group>
);
