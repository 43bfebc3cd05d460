import { placeholderScreens } from '~/shared/navigation/placeholder-screens';
import type { ScreensGroup } from '~/shared/navigation/root-stack';

declare module '~/utils/navigation' {
  interface AppRoutes {
    /** `origin` tells analytics where it was opened from. */
    ReadinessScore: { origin: string };
    ReadinessScoreOnboarding: { origin: string };
  }
}

export const readinessScoreScreensGroup: ScreensGroup = (stack) => (
  <stack.Group>{placeholderScreens(stack, ['ReadinessScore', 'ReadinessScoreOnboarding'])}</stack.Group>
);
