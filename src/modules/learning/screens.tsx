import { placeholderScreens } from '~/shared/navigation/placeholder-screens';
import type { ScreensGroup } from '~/shared/navigation/root-stack';

declare module '~/utils/navigation' {
  interface AppRoutes {
    LearningContent: undefined;
  }
}

export const learningScreensGroup: ScreensGroup = (stack) => (
  <stack.Group>{placeholderScreens(stack, ['LearningContent'])}</stack.Group>
);
