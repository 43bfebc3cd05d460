import { lazyScreen } from '~/shared/navigation/lazy-screen';
import type { ScreensGroup } from '~/shared/navigation/root-stack';

declare module '~/utils/navigation' {
  interface AppRoutes {
    UserSettings: undefined;
  }
}

const UserSettingsScreen = lazyScreen(async () => (await import('./UserSettingsScreen')).UserSettingsScreen);

export const settingsScreensGroup: ScreensGroup = (stack) => (
  <stack.Group>
    <stack.Screen name="UserSettings" component={UserSettingsScreen} />
  </stack.Group>
);
