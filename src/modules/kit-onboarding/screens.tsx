import { lazyScreen } from '~/shared/navigation/lazy-screen';
import type { ScreensGroup } from '~/shared/navigation/root-stack';

/** If `canHold` is true, the member can leave the set-up of the test. New members can only continue. */
type Holding = { canHold?: boolean } | undefined;

declare module '~/utils/navigation' {
  interface AppRoutes {
    ScanBox: Holding;
    CheckNotifications: undefined;
    KitTracking: { canHold?: boolean; shouldSkip?: boolean; initialStep?: 0 | 1 | 2 | 3 } | undefined;
    OnboardingVideo: undefined;
    PickStartDateNotReady: Holding;
    PickStartDate: Holding;
  }
}

const ScanBoxScreen = lazyScreen(async () => (await import('./scan/ScanBoxScreen')).ScanBoxScreen);
const CheckNotificationsScreen = lazyScreen(
  async () => (await import('./CheckNotificationsScreen')).CheckNotificationsScreen,
);
const KitTrackingScreen = lazyScreen(
  async () => (await import('./tracking/KitTrackingScreen')).KitTrackingScreen,
);
const OnboardingVideoScreen = lazyScreen(
  async () => (await import('./OnboardingVideoScreen')).OnboardingVideoScreen,
);
const PickStartDateScreen = lazyScreen(
  async () => (await import('./start-date-prompts/PickStartDateScreen')).PickStartDateScreen,
);
const PickStartDateNotReadyScreen = lazyScreen(
  async () => (await import('./start-date-prompts/PickStartDateNotReadyScreen')).PickStartDateNotReadyScreen,
);

export const onboardingScreensGroup: ScreensGroup = (stack) => (
  <stack.Group>
    <stack.Screen name="CheckNotifications" component={CheckNotificationsScreen} />
    <stack.Screen name="OnboardingVideo" component={OnboardingVideoScreen} />
    <stack.Screen name="KitTracking" component={KitTrackingScreen} />
    <stack.Screen name="PickStartDate" component={PickStartDateScreen} />
    <stack.Screen name="PickStartDateNotReady" component={PickStartDateNotReadyScreen} />
    <stack.Screen name="ScanBox" component={ScanBoxScreen} />
  </stack.Group>
);
