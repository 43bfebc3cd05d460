import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import { extractErrorMessage } from '~/services/base/fetch-error';

import { createPhotoLoggingErroredEvent } from './capture-events';

const photoLogging = { module: 'core-loop', feature: 'photo-logging' };

export function reportFailure(message: string, cause: unknown, tags: Record<string, string> = photoLogging) {
  sentryService.captureException({ title: 'Core-Loop Error', message, cause }, { tags });
}

export function trackFailedRecognition(failure: unknown) {
  const hasStatus = typeof failure === 'object' && failure !== null && 'status' in failure;
  freemiumAnalyticsService.track(
    createPhotoLoggingErroredEvent(
      'Failed meal recognition',
      undefined,
      extractErrorMessage(failure),
      hasStatus ? String(failure.status) : undefined,
    ),
  );
}
