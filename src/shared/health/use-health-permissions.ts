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

/** A screen that stays open hears of what was allowed on another. */
const permissions = createWatchedValue(unknown);

async function readPermissions() {
  const isAvailable = await healthConnectService.getAvailabilityStatus();
  const granted = isAvailable ? await healthConnectService.getPermissionsGranted() : unknown;
  permissions.set({ ...granted, isAvailable });
  return granted;
}

/** What the app may read of the health store. It is checked when its user is first shown. */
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
    /** Whether the app counts as connected. */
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
        // What was allowed before still is.
      }
      setIsLoading(false);
    },
  };
}
