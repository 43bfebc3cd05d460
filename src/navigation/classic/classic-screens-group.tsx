import { coreLoopScreensGroup } from '~/modules/core-loop/screens';
import { freemiumOnboardingScreensGroup } from '~/modules/freemium-onboarding/screens';
import { PlaceholderScreen } from '~/shared/navigation/PlaceholderScreen';
import type { ScreensGroup } from '~/shared/navigation/root-stack';
import { RightToLeftAnimation, ScaleFromCenterAnimation } from '~/shared/navigation/transitions';

declare module '~/utils/navigation' {
  interface AppRoutes {
    ClassicSplash: undefined;
  }
}

export const classicScreensGroup: ScreensGroup = (stack) => (
  <stack.Group screenOptions={{ gestureEnabled: false, headerShown: false, ...RightToLeftAnimation }}>
    <stack.Screen name="ClassicSplash" component={PlaceholderScreen} options={ScaleFromCenterAnimation} />
    {coreLoopScreensGroup(stack)}
    {freemiumOnboardingScreensGroup(stack)}
  </stack.Group>
);
