import { useEffect } from 'react';

import { useKameleoonFlag } from '~/shared/feature-flags/use-kameleoon-flag';
import { useFirebaseAuthContext } from '~/shared/identity/FirebaseAuthProvider';
import { setTrafficRoutingAPI, TrafficAPIEnum } from '~/store/slices/traffic-routing';
import { useAppDispatch } from '~/store/store';

/**
 * Sets the route of all service calls when its flag changes, and again for each member, since a log-out resets it.
 * In between, the developer menu may set another.
 */
export function useApiRoute() {
  const dispatch = useAppDispatch();
  const { username } = useFirebaseAuthContext();
  const isUnified = useKameleoonFlag('platform_api_route_freemium', 'off') === 'on';

  useEffect(() => {
    dispatch(setTrafficRoutingAPI(isUnified ? TrafficAPIEnum.API_KIV_COM : TrafficAPIEnum.SPLIT_API));
  }, [dispatch, isUnified, username]);
}
