import type { MealRewardCategory } from '~/domain/meal/meal-reward';
import { lazyScreen } from '~/shared/navigation/lazy-screen';
import type { ScreensGroup } from '~/shared/navigation/root-stack';

declare module '~/utils/navigation' {
  interface AppRoutes {
    LevelProgressSummary: undefined;
    LevelProgressReward: { rewardCategory: MealRewardCategory };
  }
}

const LevelProgressSummaryScreen = lazyScreen(
  async () => (await import('./LevelProgressSummaryScreen')).LevelProgressSummaryScreen,
);
const LevelProgressRewardScreen = lazyScreen(
  async () => (await import('./LevelProgressRewardScreen')).LevelProgressRewardScreen,
);

export const freemiumLevelProgressScreensGroup: ScreensGroup = (stack) => (
  <stack.Group>
    <stack.Screen name="LevelProgressSummary" component={LevelProgressSummaryScreen} />
    <stack.Screen name="LevelProgressReward" component={LevelProgressRewardScreen} />
  </stack.Group>
);
