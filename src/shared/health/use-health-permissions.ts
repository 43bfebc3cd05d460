import { useEffect, useState } from 'react';

import type { FreemiumEvent } from '~/analytics/freemium/app-events';
import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';

import { healthConnectService } from './health-connect';

const platform = 'android';
export const healthIntegrationModalOpenedEvent: FreemiumEvent = {
  event_name: 'Health_Integration_Modal_Opened',
  platform,
};
export const healthIntegrationRequestedEvent: FreemiumEvent = {
  event_name: 'Health_Integration_Requested',
  platform,
};
const createHealthIntegrationConnectionEvent = (
  type: 'steps' | 'sleep',
  isGranted: boolean,
): FreemiumEvent => ({
  event_name: isGranted ? 'Health_Integration_Type_Enabled' : 'Health_Integration_Rejected',
  platform,
  type,
});

const unknown = { isAvailable: false, hasSleepPermission: false, hasStepCountPermission: false };

/** What the app may read of the health store. It is checked once, when its user is first shown. */
export function useHealthPermissions() {
  const [isLoading, setIsLoading] = useState(true);
  const [granted, setGranted] = useState(unknown);

  useEffect(() => {
    let isGone = false;
    const check = async () => {
      const isAvailable = await healthConnectService.getAvailabilityStatus();
      const permissions = isAvailable ? await healthConnectService.getPermissionsGranted() : unknown;
      if (!isGone) setGranted({ ...permissions, isAvailable });
    };
    void check()
      .catch(() => undefined)
      .then(() => !isGone && setIsLoading(false));
    return () => {
      isGone = true;
    };
  }, []);

  return {
    ...granted,
    isLoading,
    /** Whether the app counts as connected. */
    status: granted.hasSleepPermission || granted.hasStepCountPermission,
    async requestPermissions() {
      setIsLoading(true);
      try {
        await healthConnectService.authorize();
        const permissions = await healthConnectService.getPermissionsGranted();
        setGranted({ ...permissions, isAvailable: true });
        const { hasStepCountPermission, hasSleepPermission } = permissions;
        freemiumAnalyticsService.track(
          createHealthIntegrationConnectionEvent('steps', hasStepCountPermission),
        );
        freemiumAnalyticsService.track(createHealthIntegrationConnectionEvent('sleep', hasSleepPermission));
      } catch {
        // What was allowed before still is.
      }
      setIsLoading(false);
    },
  };
}
