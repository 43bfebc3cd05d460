import { CommonActions } from '@react-navigation/native';

import { navigationRef, type AppNavigation, type AppRoutes } from '~/utils/navigation';

/**
 * Replaces the splash screen with `destination`. If a link has already opened another screen, that screen
 * stays in view.
 */
export function leaveSplash(
  navigation: AppNavigation,
  destination: 'FreemiumOnboarding' | 'CreateAccount' | 'FreemiumTabNavigator',
) {
  if (navigation.isFocused()) return navigation.replace(destination);
  navigationRef.dispatch((state) => {
    const above = state.routes.filter(({ name }) => name !== 'FreemiumSplash');
    const isOpen = above.some(({ name }) => name === destination);
    const routes = isOpen ? above : [{ name: destination as keyof AppRoutes }, ...above];
    return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
  });
}
