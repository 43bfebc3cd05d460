import type { MealRewardCategory } from '~/domain/meal/meal-reward';
import { PlaceholderScreen } from '~/shared/navigation/PlaceholderScreen';
import type { ScreensGroup } from '~/shared/navigation/root-stack';

declare module '~/utils/navigation' {
  interface AppRoutes {
    LevelProgressSummary: undefined;
    LevelProgressReward: { rewardCategory: MealRewardCategory };
  }
}

export const freemiumLevelProgressScreensGroup: ScreensGroup = (stack) => (
  <stack.Group>
    <stack.Screen name="LevelProgressSummary" component={PlaceholderScreen} />
    <stack.Screen name="LevelProgressReward" component={PlaceholderScreen} />
  </stack.Group>
);
