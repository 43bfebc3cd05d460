import { PlaceholderScreen } from '~/shared/navigation/PlaceholderScreen';
import type { ScreensGroup } from '~/shared/navigation/root-stack';

declare module '~/utils/navigation' {
  interface AppRoutes {
    LearningContent: undefined;
  }
}

export const learningScreensGroup: ScreensGroup = (stack) => (
  <stack.Group>
    <stack.Screen name="LearningContent" component={PlaceholderScreen} />
  </stack.Group>
);
