import { lazyScreen } from '~/shared/navigation/lazy-screen';
import type { ScreensGroup } from '~/shared/navigation/root-stack';
import { RightToLeftAnimation, ScaleFromCenterAnimation } from '~/shared/navigation/transitions';

import { LaunchScreen } from './launch/LaunchScreen';

declare module '~/utils/navigation' {
  interface AppRoutes {
    Launch: undefined;
    Login: undefined;
    EmailLogin: undefined;
    PasswordReset: undefined;
    PasswordResetConfirmation: { email: string };
  }
}

const LoginScreen = lazyScreen(async () => (await import('./sign-in/LoginScreen')).LoginScreen);
const EmailLoginScreen = lazyScreen(
  async () => (await import('./sign-in/EmailLoginScreen')).EmailLoginScreen,
);
const PasswordResetScreen = lazyScreen(
  async () => (await import('./password-reset/PasswordResetScreen')).PasswordResetScreen,
);
const PasswordResetConfirmationScreen = lazyScreen(
  async () =>
    (await import('./password-reset/PasswordResetConfirmationScreen')).PasswordResetConfirmationScreen,
);

export const authScreensGroup: ScreensGroup = (stack) => (
  <stack.Group screenOptions={{ gestureEnabled: false, headerShown: false, ...RightToLeftAnimation }}>
    <stack.Screen name="Launch" component={LaunchScreen} options={ScaleFromCenterAnimation} />
    <stack.Screen name="Login" component={LoginScreen} />
    <stack.Screen name="EmailLogin" component={EmailLoginScreen} />
    <stack.Screen name="PasswordReset" component={PasswordResetScreen} />
    <stack.Screen name="PasswordResetConfirmation" component={PasswordResetConfirmationScreen} />
  </stack.Group>
);
