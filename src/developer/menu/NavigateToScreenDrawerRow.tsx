import { useAppNavigation, type AppRoutes } from '~/utils/navigation';

import { DrawerRow } from './DrawerRow';

type Props<Name extends keyof AppRoutes> = {
  label?: string;
  routeName: Name;
} & (undefined extends AppRoutes[Name]
  ? { routeParams?: AppRoutes[Name] }
  : { routeParams: AppRoutes[Name] });

/** Opens a screen, or returns to it if it is already open. */
export function NavigateToScreenDrawerRow<Name extends keyof AppRoutes>({
  routeName,
  label = routeName,
  routeParams,
}: Props<Name>) {
  // `Props` already makes sure that the parameters fit the route.
  const navigate = useAppNavigation().navigate as (name: string, params?: object) => void;
  return <DrawerRow textLabel={label} onPress={() => navigate(routeName, routeParams)} />;
}
