import type { MealRewardCategory } from '~/domain/meal/meal-reward';
import { placeholderScreens } from '~/shared/navigation/placeholder-screens';
import type { ScreensGroup } from '~/shared/navigation/root-stack';

declare module '~/utils/navigation' {
  interface AppRoutes {
    LevelProgressSummary: undefined;
    LevelProgressReward: { rewardCategory: MealRewardCategory };
  }
}

export const freemiumLevelProgressScreensGroup: ScreensGroup = (stack) => (
  <stack.Group>{placeholderScreens(stack, ['LevelProgressSummary', 'LevelProgressReward'])}</stack.Group>
);
