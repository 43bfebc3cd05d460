import { useEffect } from 'react';

import { useKameleoonFlag } from '~/shared/feature-flags/use-kameleoon-flag';
import { useFirebaseAuthContext } from '~/shared/identity/FirebaseAuthProvider';
import { setTrafficRoutingAPI, TrafficAPIEnum } from '~/store/slices/traffic-routing';
import { useAppDispatch } from '~/store/store';

/**
 * Sets the hosts for all requests when the feature flag changes. Sets them again for each member, because a
 * log-out resets them. In between, the developer menu can change them.
 */
export function useApiRoute() {
  const dispatch = useAppDispatch();
  const { username } = useFirebaseAuthContext();
  const isUnified = useKameleoonFlag('platform_api_route_freemium', 'off') === 'on';

  useEffect(() => {
    dispatch(setTrafficRoutingAPI(isUnified ? TrafficAPIEnum.API_KIV_COM : TrafficAPIEnum.SPLIT_API));
  }, [dispatch, isUnified, username]);
}
