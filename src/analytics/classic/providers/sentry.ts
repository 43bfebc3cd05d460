import { sentryService } from '~/platform/crash-reports/sentry-service';

import { personProperties } from '../person-properties';
import type { AnalyticsProvider } from '../types';

/** The names of what the last profile told. Without them the next member's reports would tell it too. */
let profileTags: string[] = [];

function resetUserProfile() {
  sentryService.setUser(null);
  profileTags.forEach(sentryService.removeTag);
  profileTags = [];
}

/** Crash reports tell who the member is and what happened before. */
export const sentryAnalyticsService = {
  setPersonProperties: (properties) => sentryService.setTags(properties),
  async setUserProfile(profile) {
    const tags = personProperties(profile);
    resetUserProfile();
    sentryService.setUser({ username: profile.username });
    sentryService.setTags(tags);
    profileTags = Object.keys(tags);
  },
  resetUserProfile,
  track: (event) =>
    sentryService.addBreadcrumb({ category: 'analytics', message: event.type, data: event, level: 'debug' }),
  trace: (trace) => sentryService.trace(trace),
} satisfies AnalyticsProvider;
