import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { registerForPushNotificationsAsync } from '~/platform/notifications/permission';

import { createNotificationScreenTappedEvent } from '../onboarding-events';

const tapLocations = { granted: 'allow', denied: 'deny', undetermined: 'undetermined' };

/** Asks for permission to send notifications, and reports the answer to analytics. Rejects if that fails. */
export async function requestNotifications() {
  const status = await registerForPushNotificationsAsync();
  freemiumAnalyticsService.track(createNotificationScreenTappedEvent({ tapLocation: tapLocations[status] }));
}
