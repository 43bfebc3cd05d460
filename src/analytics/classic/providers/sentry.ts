import { sentryService } from '~/platform/crash-reports/sentry-service';

import { personProperties } from '../person-properties';
import type { AnalyticsProvider } from '../types';

/**
 * Names of the tags that were set for the last profile. They must be removed, or the next member's crash
 * reports would contain them.
 */
let profileTags: string[] = [];

function resetUserProfile() {
  sentryService.setUser(null);
  profileTags.forEach(sentryService.removeTag);
  profileTags = [];
}

/** Adds the member's profile and recent events to crash reports. */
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
