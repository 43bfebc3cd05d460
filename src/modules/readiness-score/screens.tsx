import { PlaceholderScreen } from '~/shared/navigation/PlaceholderScreen';
import type { ScreensGroup } from '~/shared/navigation/root-stack';

declare module '~/utils/navigation' {
  interface AppRoutes {
    /** `origin` tells analytics where it was opened from. */
    ReadinessScore: { origin: string };
    ReadinessScoreOnboarding: { origin: string };
  }
}

export const readinessScoreScreensGroup: ScreensGroup = (stack) => (
  <stack.Group>
    <stack.Screen name="ReadinessScore" component={PlaceholderScreen} />
    <stack.Screen name="ReadinessScoreOnboarding" component={PlaceholderScreen} />
  </stack.Group>
);
