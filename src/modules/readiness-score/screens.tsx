import { lazyScreen } from '~/shared/navigation/lazy-screen';
import type { ScreensGroup } from '~/shared/navigation/root-stack';

declare module '~/utils/navigation' {
  interface AppRoutes {
    /** `origin` tells analytics where it was opened from. */
    ReadinessScore: { origin: string };
    ReadinessScoreOnboarding: { origin: string };
  }
}

/** Also the second tab of the Freemium edition. */
export const ReadinessScoreScreen = lazyScreen(
  async () => (await import('./ReadinessScoreScreen')).ReadinessScoreScreen,
);
/** Shown by the app's modal. */
export const HealthIntegrationModal = lazyScreen(
  async () => (await import('./HealthIntegrationModal')).HealthIntegrationModal,
);
const ReadinessScoreOnboardingScreen = lazyScreen(async () => {
  ReadinessScoreScreen.preload();
  return (await import('./ReadinessScoreOnboardingScreen')).ReadinessScoreOnboardingScreen;
});

export const readinessScoreScreensGroup: ScreensGroup = (stack) => (
  <stack.Group>
    <stack.Screen name="ReadinessScore" component={ReadinessScoreScreen} />
    <stack.Screen name="ReadinessScoreOnboarding" component={ReadinessScoreOnboardingScreen} />
  </stack.Group>
);
