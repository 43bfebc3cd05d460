import { useEffect, useState } from 'react';

import type { FreemiumEvent } from '~/analytics/freemium/app-events';
import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { createWatchedValue } from '~/platform/watched-value/watched-value';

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

/** Shared by all screens, so that a permission granted on one screen also updates the others. */
const permissions = createWatchedValue(unknown);

async function readPermissions() {
  const isAvailable = await healthConnectService.getAvailabilityStatus();
  const granted = isAvailable ? await healthConnectService.getPermissionsGranted() : unknown;
  permissions.set({ ...granted, isAvailable });
  return granted;
}

/** Returns which health data the app may read. Checks the permissions on mount. */
export function useHealthPermissions() {
  const [isLoading, setIsLoading] = useState(true);
  const known = permissions.useValue();
  useEffect(() => {
    void readPermissions()
      .catch(() => undefined)
      .then(() => setIsLoading(false));
  }, []);

  return {
    ...known,
    isLoading,
    /** Whether the app may read any health data. */
    status: known.hasSleepPermission || known.hasStepCountPermission,
    async requestPermissions() {
      setIsLoading(true);
      try {
        await healthConnectService.authorize();
        const { hasStepCountPermission, hasSleepPermission } = await readPermissions();
        freemiumAnalyticsService.track(
          createHealthIntegrationConnectionEvent('steps', hasStepCountPermission),
        );
        freemiumAnalyticsService.track(createHealthIntegrationConnectionEvent('sleep', hasSleepPermission));
      } catch {
        // The earlier permissions still apply.
      }
      setIsLoading(false);
    },
  };
}
