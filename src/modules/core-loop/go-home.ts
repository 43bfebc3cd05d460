import { AppNavigators, CoreLoopScreens, type AppNavigation } from '~/utils/navigation';

/** To the first tab, where every journey of the core loop ends. */
export const goHome = (navigation: AppNavigation) =>
  navigation.navigate(AppNavigators.FreemiumTabNavigator, { screen: CoreLoopScreens.Home });
