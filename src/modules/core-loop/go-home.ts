import { AppNavigators, CoreLoopScreens, navigationRef, type AppNavigation } from '~/utils/navigation';

/**
 * Goes to the home tab of the Freemium edition. The Classic edition has no such tab: there it returns to the
 * developer menu if that is open, and otherwise to the home tabs.
 */
export function goHome(navigation: AppNavigation) {
  const { routeNames = [], routes = [] } = navigationRef.getRootState() ?? {};
  const isClassic = routeNames.includes('HomeTabs');
  if (!isClassic) navigation.navigate(AppNavigators.FreemiumTabNavigator, { screen: CoreLoopScreens.Home });
  else navigation.navigate(routes.some(({ name }) => name === 'DevMenu') ? 'DevMenu' : 'HomeTabs');
}
