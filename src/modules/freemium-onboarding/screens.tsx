import { PlaceholderScreen } from '~/shared/navigation/PlaceholderScreen';
import type { ScreensGroup } from '~/shared/navigation/root-stack';

declare module '~/utils/navigation' {
  interface AppRoutes {
    FreemiumOnboarding: undefined;
    Notification: undefined;
    PostCoreLoopOnboarding: undefined;
    YourName: undefined;
    EmailSignup: undefined;
    MarketingOptIn: undefined;
    CreateAccount: undefined;
    AccountCreated: undefined;
    DoYouHaveFood: undefined;
    SnapOrPreDefinedMeal: undefined;
    PreDefinedMealSnap: undefined;
    PreDefinedMeal: undefined;
    OnboardingCompleted: undefined;
    WhatAreBeans: undefined;
  }
}

export const freemiumOnboardingScreensGroup: ScreensGroup = (stack) => (
  <stack.Group>
    <stack.Screen name="FreemiumOnboarding" component={PlaceholderScreen} />
    <stack.Screen name="Notification" component={PlaceholderScreen} />
    <stack.Screen name="PostCoreLoopOnboarding" component={PlaceholderScreen} />
    <stack.Screen name="YourName" component={PlaceholderScreen} />
    <stack.Screen name="EmailSignup" component={PlaceholderScreen} />
    <stack.Screen name="MarketingOptIn" component={PlaceholderScreen} />
    <stack.Screen name="CreateAccount" component={PlaceholderScreen} />
    <stack.Screen name="AccountCreated" component={PlaceholderScreen} />
    <stack.Screen name="DoYouHaveFood" component={PlaceholderScreen} />
    <stack.Screen name="SnapOrPreDefinedMeal" component={PlaceholderScreen} />
    <stack.Screen name="PreDefinedMealSnap" component={PlaceholderScreen} />
    <stack.Screen name="PreDefinedMeal" component={PlaceholderScreen} />
    <stack.Screen name="OnboardingCompleted" component={PlaceholderScreen} />
    <stack.Screen name="WhatAreBeans" component={PlaceholderScreen} />
  </stack.Group>
);
