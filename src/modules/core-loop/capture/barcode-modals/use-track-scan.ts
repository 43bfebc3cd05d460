import { useEffect, useEffectEvent } from 'react';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';

import { createBarcodeScanCompletedEvent } from '../../analytics/scan-events';

/** Tells once what a scan came to, when the member first sees it. */
export function useTrackScan(scan: Parameters<typeof createBarcodeScanCompletedEvent>[0]) {
  const track = useEffectEvent(() => freemiumAnalyticsService.track(createBarcodeScanCompletedEvent(scan)));
  useEffect(() => track(), []);
}
