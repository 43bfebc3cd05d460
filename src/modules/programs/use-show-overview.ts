import { resetTo } from '~/shared/deep-links/open-screens';
import { holdsWork } from '~/shared/navigation/work-in-hand';
import { navigationRef, useAppNavigation } from '~/utils/navigation';

/**
 * Leaves the task that is open: the way back from the overview leads home, or to the meal, recipe or post that the member
 * had begun before it. Whoever is in the middle of one stays there.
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
