import { lazyScreen } from '~/shared/navigation/lazy-screen';
import type { ScreensGroup } from '~/shared/navigation/root-stack';

declare module '~/utils/navigation' {
  interface AppRoutes {
    AccessDenied: undefined;
    KivHeroAssemblyVideo: undefined;
  }
}

const AccessDeniedScreen = lazyScreen(async () => (await import('./AccessDeniedScreen')).AccessDeniedScreen);
const KivHeroAssemblyVideoScreen = lazyScreen(
  async () => (await import('./KivHeroAssemblyVideoScreen')).KivHeroAssemblyVideoScreen,
);

export const accessDeniedScreensGroup: ScreensGroup = (stack) => (
  <stack.Group>
    <stack.Screen name="AccessDenied" component={AccessDeniedScreen} />
    <stack.Screen name="KivHeroAssemblyVideo" component={KivHeroAssemblyVideoScreen} />
  </stack.Group>
);
