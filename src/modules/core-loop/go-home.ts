import { AppNavigators, CoreLoopScreens, navigationRef, type AppNavigation } from '~/utils/navigation';

/**
 * To the first tab, where every journey of the core loop ends. The Classic edition has no such tab: there only the
 * developer menu opens screens that end here, and the member goes back to it.
 */
export function goHome(navigation: AppNavigation) {
  const isClassic = navigationRef.getRootState()?.routeNames.includes('HomeTabs');
  if (isClassic) navigation.navigate('DevMenu');
  else navigation.navigate(AppNavigators.FreemiumTabNavigator, { screen: CoreLoopScreens.Home });
}
