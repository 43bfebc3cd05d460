import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { registerForPushNotificationsAsync } from '~/platform/notifications/permission';

import { createNotificationScreenTappedEvent } from '../onboarding-events';

const tapLocations = { granted: 'allow', denied: 'deny', undetermined: 'undetermined' };

/** Asks the phone for the permission, and tells analytics what the member said. Failures reach the caller. */
export async function requestNotifications() {
  const status = await registerForPushNotificationsAsync();
  freemiumAnalyticsService.track(createNotificationScreenTappedEvent({ tapLocation: tapLocations[status] }));
}
