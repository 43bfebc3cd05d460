import { lazyScreen } from '~/shared/navigation/lazy-screen';
import type { ScreensGroup } from '~/shared/navigation/root-stack';

import type { PreDefinedMeal } from './pre-defined-meals/pre-defined-meals';

declare module '~/utils/navigation' {
  interface AppRoutes {
    FreemiumOnboarding: undefined;
    Notification: undefined;
    PostCoreLoopOnboarding: undefined;
    YourName: { firstName?: string } | undefined;
    EmailSignup: undefined;
    MarketingOptIn: undefined;
    CreateAccount: undefined;
    AccountCreated: undefined;
    DoYouHaveFood: undefined;
    SnapOrPreDefinedMeal: { hasFoodInView: boolean } | undefined;
    PreDefinedMealSnap: { selectedPreDefinedMeal: PreDefinedMeal } | undefined;
    PreDefinedMeal: undefined;
    OnboardingCompleted: undefined;
    WhatAreBeans: undefined;
  }
}

const NotificationScreen = lazyScreen(
  async () => (await import('./push-opt-in/NotificationScreen')).NotificationScreen,
);
const DoYouHaveFoodScreen = lazyScreen(
  async () => (await import('./first-meal/DoYouHaveFoodScreen')).DoYouHaveFoodScreen,
);
const SnapOrPreDefinedMealScreen = lazyScreen(
  async () => (await import('./first-meal/SnapOrPreDefinedMealScreen')).SnapOrPreDefinedMealScreen,
);
const PreDefinedMealScreen = lazyScreen(
  async () => (await import('./first-meal/PreDefinedMealScreen')).PreDefinedMealScreen,
);
const PreDefinedMealSnapScreen = lazyScreen(
  async () => (await import('./pre-defined-meals/PreDefinedMealSnapScreen')).PreDefinedMealSnapScreen,
);
const WhatAreBeansScreen = lazyScreen(
  async () => (await import('./first-meal/WhatAreBeansScreen')).WhatAreBeansScreen,
);
const CreateAccountScreen = lazyScreen(
  async () => (await import('./account/CreateAccountScreen')).CreateAccountScreen,
);
const EmailSignUpScreen = lazyScreen(
  async () => (await import('./account/EmailSignUpScreen')).EmailSignUpScreen,
);
const PostCoreLoopOnboardingScreen = lazyScreen(
  async () => (await import('./quiz/PostCoreLoopOnboardingScreen')).PostCoreLoopOnboardingScreen,
);
const YourNameScreen = lazyScreen(async () => (await import('./closing/YourNameScreen')).YourNameScreen);
const AccountCreatedScreen = lazyScreen(
  async () => (await import('./closing/AccountCreatedScreen')).AccountCreatedScreen,
);
const MarketingOptInScreen = lazyScreen(
  async () => (await import('./closing/MarketingOptInScreen')).MarketingOptInScreen,
);
const OnboardingCompletedScreen = lazyScreen(
  async () => (await import('./closing/OnboardingCompletedScreen')).OnboardingCompletedScreen,
);

/** Also preloads the screens that newcomers can open next. */
export const FreemiumOnboardingScreen = lazyScreen(async () => {
  const { FreemiumOnboardingScreen: Screen } = await import('./intro/FreemiumOnboardingScreen');
  for (const next of [
    NotificationScreen,
    DoYouHaveFoodScreen,
    SnapOrPreDefinedMealScreen,
    PreDefinedMealScreen,
    PreDefinedMealSnapScreen,
    WhatAreBeansScreen,
    PostCoreLoopOnboardingScreen,
    CreateAccountScreen,
    EmailSignUpScreen,
    YourNameScreen,
    AccountCreatedScreen,
  ])
    next.preload();
  return Screen;
});

export const freemiumOnboardingScreensGroup: ScreensGroup = (stack) => (
  <stack.Group>
    <stack.Screen name="FreemiumOnboarding" component={FreemiumOnboardingScreen} />
    <stack.Screen name="Notification" component={NotificationScreen} />
    <stack.Screen name="DoYouHaveFood" component={DoYouHaveFoodScreen} />
    <stack.Screen name="PostCoreLoopOnboarding" component={PostCoreLoopOnboardingScreen} />
    <stack.Screen name="SnapOrPreDefinedMeal" component={SnapOrPreDefinedMealScreen} />
    <stack.Screen name="PreDefinedMealSnap" component={PreDefinedMealSnapScreen} />
    <stack.Screen name="PreDefinedMeal" component={PreDefinedMealScreen} />
    <stack.Screen name="CreateAccount" component={CreateAccountScreen} />
    <stack.Screen name="YourName" component={YourNameScreen} />
    <stack.Screen name="EmailSignup" component={EmailSignUpScreen} />
    <stack.Screen name="MarketingOptIn" component={MarketingOptInScreen} />
    <stack.Screen name="OnboardingCompleted" component={OnboardingCompletedScreen} />
    <stack.Screen name="AccountCreated" component={AccountCreatedScreen} />
    <stack.Screen name="WhatAreBeans" component={WhatAreBeansScreen} />
  </stack.Group>
);
