import { AppNavigators, CoreLoopScreens, navigationRef, type AppNavigation } from '~/utils/navigation';

/**
 * To the first tab, where every journey of the core loop ends. The Classic edition has no such tab: there a journey
 * ends in the developer menu that it began in, or on the home tabs where a link has led into it.
 */
export function goHome(navigation: AppNavigation) {
  const { routeNames = [], routes = [] } = navigationRef.getRootState() ?? {};
  const isClassic = routeNames.includes('HomeTabs');
  if (!isClassic) navigation.navigate(AppNavigators.FreemiumTabNavigator, { screen: CoreLoopScreens.Home });
  else navigation.navigate(routes.some(({ name }) => name === 'DevMenu') ? 'DevMenu' : 'HomeTabs');
}
