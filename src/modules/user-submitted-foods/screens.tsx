import { PlaceholderScreen } from '~/shared/navigation/PlaceholderScreen';
import type { ScreensGroup } from '~/shared/navigation/root-stack';

declare module '~/utils/navigation' {
  interface AppRoutes {
    UGCInfo: undefined;
    UGCCamera: undefined;
  }
}

export const freemiumUGCScreensGroup: ScreensGroup = (stack) => (
  <stack.Group>
    <stack.Screen name="UGCInfo" component={PlaceholderScreen} />
    <stack.Screen name="UGCCamera" component={PlaceholderScreen} />
  </stack.Group>
);
