import { PlaceholderScreen } from '~/shared/navigation/PlaceholderScreen';
import type { ScreensGroup } from '~/shared/navigation/root-stack';

declare module '~/utils/navigation' {
  interface AppRoutes {
    StreakHistory: undefined;
  }
}

export const streakHistoryScreenGroup: ScreensGroup = (stack) => (
  <stack.Group>
    <stack.Screen name="StreakHistory" component={PlaceholderScreen} />
  </stack.Group>
);
