import { useEffect } from 'react';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';

import { createOnboardingFlowViewedEvent } from './onboarding-events';

/** Reports each page that the member arrives at, once. */
export function useTrackPageView(pageName: string, type?: string) {
  useEffect(() => {
    freemiumAnalyticsService.track(createOnboardingFlowViewedEvent({ pageName, type }));
  }, [pageName, type]);
}
