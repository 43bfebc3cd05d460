import { placeholderScreens } from '~/shared/navigation/placeholder-screens';
import type { ScreensGroup } from '~/shared/navigation/root-stack';

/** Whether the member may leave; on the way to the first test they can only go on. */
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

export const onboardingScreensGroup: ScreensGroup = (stack) => (
  <stack.Group>
    {placeholderScreens(stack, [
      'ScanBox',
      'CheckNotifications',
      'KitTracking',
      'OnboardingVideo',
      'PickStartDateNotReady',
      'PickStartDate',
    ])}
  </stack.Group>
);
