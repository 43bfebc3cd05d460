import { resetTo } from '~/shared/deep-links/open-screens';
import { holdsWork } from '~/shared/navigation/work-in-hand';
import { navigationRef, useAppNavigation } from '~/utils/navigation';

/**
 * Returns a function that leaves the open task and shows the overview. Screens with work in progress stay
 * open below it (see `holdsWork`). If the current screen is one of them, nothing happens.
 */
export function useShowOverview() {
  const navigation = useAppNavigation();
  return () => {
    const routes = navigationRef.getRootState()?.routes ?? [];
    const kept = routes.slice(0, routes.findLastIndex(holdsWork) + 1);
    if (kept.length === 0) {
      navigation.navigate('HomeTabs', { screen: 'HomeScreen' });
      navigation.navigate('ProgramOverview');
    } else if (kept.length < routes.length) resetTo([...kept, { name: 'ProgramOverview' }]);
  };
}
