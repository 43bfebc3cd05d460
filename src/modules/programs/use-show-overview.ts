import { useAppNavigation } from '~/utils/navigation';

/** Leaves the task that is open: the way back from the overview leads home, not into the task. */
export function useShowOverview() {
  const navigation = useAppNavigation();
  return () => {
    navigation.navigate('HomeTabs', { screen: 'HomeScreen' });
    navigation.navigate('ProgramOverview');
  };
}
