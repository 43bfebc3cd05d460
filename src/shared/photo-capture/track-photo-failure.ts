import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { isGivenUp } from '~/platform/crash-reports/sentry-service';
import { extractErrorMessage } from '~/services/base/fetch-error';
import type { ImageSource } from '~/store/slices/core-loop';

import { createPhotoLoggingErroredEvent } from './capture-events';

export function trackPhotoFailure(
  type: 'Failed upload' | 'Failed meal recognition',
  failure: unknown,
  imageSource?: ImageSource,
) {
  // The work was cancelled, for example by a log-out. The event could count for the next member.
  if (isGivenUp(failure)) return;
  const hasStatus = typeof failure === 'object' && failure !== null && 'status' in failure;
  const code = hasStatus ? String(failure.status) : undefined;
  freemiumAnalyticsService.track(
    createPhotoLoggingErroredEvent(type, imageSource, extractErrorMessage(failure), code),
  );
}
