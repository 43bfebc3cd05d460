import { devScreenGroup } from '~/developer/screens';
import { coreLoopScreensGroup, HomeScreen } from '~/modules/core-loop/screens';
import { freemiumOnboardingScreensGroup } from '~/modules/freemium-onboarding/screens';
import { freemiumProfileScreensGroup } from '~/modules/freemium-profile/screens';
import { genericFormScreensGroup } from '~/modules/generic-form/screens';
import { learningScreensGroup } from '~/modules/learning/screens';
import { freemiumLevelProgressScreensGroup } from '~/modules/level-progress/screens';
import { freemiumMealsAndFoodsScreensGroup } from '~/modules/meals-and-foods/screens';
import { readinessScoreScreensGroup } from '~/modules/readiness-score/screens';
import { streakHistoryScreenGroup } from '~/modules/streak-history/screens';
import { freemiumUGCScreensGroup } from '~/modules/user-submitted-foods/screens';
import { lazyScreen } from '~/shared/navigation/lazy-screen';
import type { ScreensGroup } from '~/shared/navigation/root-stack';
import { RightToLeftAnimation, ScaleFromCenterAnimation } from '~/shared/navigation/transitions';
import { AppNavigators } from '~/utils/navigation';

declare module '~/utils/navigation' {
  interface AppRoutes {
    FreemiumSplash: undefined;
  }
}

const FreemiumTabNavigator = lazyScreen(
  async () => (await import('./FreemiumTabNavigator')).FreemiumTabNavigator,
);

/** While the splash screen is visible, preloads the screen that most members see next. */
const FreemiumSplashScreen = lazyScreen(async () => {
  const { FreemiumSplashScreen: Splash } = await import('./FreemiumSplashScreen');
  FreemiumTabNavigator.preload();
  HomeScreen.preload();
  return Splash;
});

FreemiumSplashScreen.preload();

const splashTransition = { animation: 'timing', config: { duration: 400 } } as const;

export const freemiumScreensGroup: ScreensGroup = (stack) => (
  <stack.Group screenOptions={{ gestureEnabled: false, headerShown: false, ...RightToLeftAnimation }}>
    <stack.Screen
      name="FreemiumSplash"
      component={FreemiumSplashScreen}
      options={{
        ...ScaleFromCenterAnimation,
        transitionSpec: { open: splashTransition, close: splashTransition },
      }}
    />
    <stack.Screen name={AppNavigators.FreemiumTabNavigator} component={FreemiumTabNavigator} />
    {coreLoopScreensGroup(stack)}
    {streakHistoryScreenGroup(stack)}
    {freemiumOnboardingScreensGroup(stack)}
    {freemiumProfileScreensGroup(stack)}
    {freemiumUGCScreensGroup(stack)}
    {freemiumMealsAndFoodsScreensGroup(stack)}
    {readinessScoreScreensGroup(stack)}
    {learningScreensGroup(stack)}
    {genericFormScreensGroup(stack)}
    {freemiumLevelProgressScreensGroup(stack)}
    {devScreenGroup(stack)}
  </stack.Group>
);
