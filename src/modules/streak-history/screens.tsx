import { placeholderScreens } from '~/shared/navigation/placeholder-screens';
import type { ScreensGroup } from '~/shared/navigation/root-stack';

declare module '~/utils/navigation' {
  interface AppRoutes {
    StreakHistory: undefined;
  }
}

export const streakHistoryScreenGroup: ScreensGroup = (stack) => (
  <stack.Group>{placeholderScreens(stack, ['StreakHistory'])}</stack.Group>
);
