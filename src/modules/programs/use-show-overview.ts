import { resetTo } from '~/shared/deep-links/open-screens';
import type { SearchFlow } from '~/shared/search-stack/search-stack-context';
import { navigationRef, useAppNavigation, type AppRoutes } from '~/utils/navigation';

interface OpenRoute {
  name: string;
  params?: object;
  /** Of a stack that has been drawn. */
  state?: { routes: readonly { name: string }[] };
}

const flowsWithWork = new Set<SearchFlow | undefined>(['meal-logging', 'recipe-editing']);

/** What the member puts together or writes there is gone once it closes. */
const holdsWork = ({ name, params, state }: OpenRoute) =>
  name === 'Community.PostEditor' ||
  state?.routes.some((inner) => inner.name === 'UpdatedCustomRecipeEdit') ||
  (name === 'SearchStack' && flowsWithWork.has((params as AppRoutes['SearchStack'])?.flow));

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
