import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { createConfirmScreenTappedEvent } from '~/shared/scores/confirm-screen-tapped-event';
import { selectImageSource, selectPhotoCaptureTime } from '~/store/slices/core-loop';
import { useAppSelector } from '~/store/store';

import { createConfirmScreenTitleLoadedEvent } from '../../analytics/confirm-events';

export function useTitleAnalyticsTracking(title: string) {
  const capturedAt = useAppSelector(selectPhotoCaptureTime);
  const imageSource = useAppSelector(selectImageSource);
  return {
    trackTitleLoaded() {
      if (!capturedAt) return;
      const timeSinceCapture = Math.floor(Date.now() - capturedAt);
      freemiumAnalyticsService.track(
        createConfirmScreenTitleLoadedEvent(timeSinceCapture, title.length, imageSource),
      );
    },
    trackTitleTapped: () =>
      freemiumAnalyticsService.track(createConfirmScreenTappedEvent('Title', imageSource)),
  };
}
