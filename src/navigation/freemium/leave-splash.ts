import { CommonActions } from '@react-navigation/native';

import { navigationRef, type AppNavigation, type AppRoutes } from '~/utils/navigation';

/** Puts the destination in the splash's place. A screen that a link has opened over it meanwhile stays in view. */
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
