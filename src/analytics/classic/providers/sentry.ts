import { sentryService } from '~/platform/crash-reports/sentry-service';

import { personProperties } from '../person-properties';
import type { AnalyticsProvider } from '../types';

/** Crash reports tell who the member is and what happened before. */
export const sentryAnalyticsService = {
  setPersonProperties: (properties) => sentryService.setTags(properties),
  async setUserProfile(profile) {
    sentryService.setUser({ username: profile.username });
    sentryService.setTags(personProperties(profile));
  },
  resetUserProfile: () => sentryService.setUser(null),
  track: (event) =>
    sentryService.addBreadcrumb({ category: 'analytics', message: event.type, data: event, level: 'debug' }),
  trace: (trace) => sentryService.trace(trace),
} satisfies AnalyticsProvider;
