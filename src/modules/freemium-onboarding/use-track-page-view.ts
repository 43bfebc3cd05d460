import { useEffect } from 'react';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';

import { createOnboardingFlowViewedEvent } from './onboarding-events';

/** Reports a page when it opens, and again when `pageName` or `type` changes. */
export function useTrackPageView(pageName: string, type?: string) {
  useEffect(() => {
    freemiumAnalyticsService.track(createOnboardingFlowViewedEvent({ pageName, type }));
  }, [pageName, type]);
}
