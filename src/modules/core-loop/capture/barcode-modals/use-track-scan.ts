import { useEffect, useEffectEvent } from 'react';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';

import { createBarcodeScanCompletedEvent } from '../../analytics/scan-events';

/** Tracks the result of a scan once, when the component mounts. */
export function useTrackScan(scan: Parameters<typeof createBarcodeScanCompletedEvent>[0]) {
  const track = useEffectEvent(() => freemiumAnalyticsService.track(createBarcodeScanCompletedEvent(scan)));
  useEffect(() => track(), []);
}
