import { DefaultUIMessageDismissTime, useMessage } from '~/shared/messages/use-message';
import { setTrafficRoutingAPI, TrafficAPIEnum } from '~/store/slices/traffic-routing';
import { useAppDispatch, useAppSelector } from '~/store/store';

import { DrawerExpandableRow } from '../DrawerExpandableRow';
import { DrawerRow } from '../DrawerRow';

/** Chooses the hosts for the next requests. The choice lasts at most until the app restarts. */
export const TrafficRoutingTarget = () => (
  <DrawerExpandableRow label="Traffic Routing">
    {Object.values(TrafficAPIEnum).map((route) => (
      <DevTrafficRoutingDrawerRow key={route} rowAPI={route} />
    ))}
  </DrawerExpandableRow>
);

function DevTrafficRoutingDrawerRow({ rowAPI }: { rowAPI: TrafficAPIEnum }) {
  const dispatch = useAppDispatch();
  const { showToast } = useMessage();
  const isActive = useAppSelector((state) => state.trafficRouting.currentAPI === rowAPI);

  const switchRoute = () => {
    dispatch(setTrafficRoutingAPI(rowAPI));
    showToast(`Switched to ${rowAPI} API. Please reload the app to apply the change`, {
      dismissAfter: DefaultUIMessageDismissTime,
    });
  };
  return (
    <DrawerRow textLabel={`Switch to ${rowAPI}${isActive ? ' (active)' : ''} API`} onPress={switchRoute} />
  );
}
