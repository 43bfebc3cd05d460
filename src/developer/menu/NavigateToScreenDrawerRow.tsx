import { useAppNavigation, type AppRoutes } from '~/utils/navigation';

import { DrawerRow } from './DrawerRow';

type Props<Name extends keyof AppRoutes> = {
  label?: string;
  routeName: Name;
} & (undefined extends AppRoutes[Name]
  ? { routeParams?: AppRoutes[Name] }
  : { routeParams: AppRoutes[Name] });

/** Opens a screen, or returns to it where it is open already. */
export function NavigateToScreenDrawerRow<Name extends keyof AppRoutes>({
  routeName,
  label = routeName,
  routeParams,
}: Props<Name>) {
  // The props have tied the parameters to the route.
  const navigate = useAppNavigation().navigate as (name: string, params?: object) => void;
  return <DrawerRow textLabel={label} onPress={() => navigate(routeName, routeParams)} />;
}
