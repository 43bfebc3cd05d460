import { useFontScale } from 'design-system/base/font-scale';
import { useEffect } from 'react';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { isScreenReaderEnabled } from '~/platform/screen-reader/is-screen-reader-enabled';

import { createFontScaleEnabledEvent, screenReaderEnabledEvent } from '../onboarding-events';

/**
 * Reports a changed text size and a screen reader to analytics, at the start and after each change of the
 * text size.
 */
export function useReportAccessibility() {
  const fontScale = useFontScale();
  useEffect(() => {
    if (fontScale !== 1) freemiumAnalyticsService.track(createFontScaleEnabledEvent({ fontScale }));
    if (isScreenReaderEnabled()) freemiumAnalyticsService.track(screenReaderEnabledEvent);
  }, [fontScale]);
}
