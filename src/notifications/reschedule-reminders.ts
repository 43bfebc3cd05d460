import { sentryService } from '~/platform/crash-reports/sentry-service';
import {
  cancelNotification,
  getScheduledNotifications,
  scheduleNotification,
} from '~/platform/notifications';
import type { NotificationContent } from '~/platform/notifications/types';

import { NotificationIdentifier } from './notification-identifier';
import { ANDROID_CHANNEL_ID } from './setup-notification-behaviour';

export interface ReminderRequest {
  /** A tap opens the `link` of its data. */
  content: NotificationContent & { data?: { link: string } };
  trigger: { date: Date };
}

export async function cancelNotificationsWith(field: string, value: string) {
  for (const { identifier, content } of await getScheduledNotifications()) {
    if (content.data?.[field] === value) await cancelNotification(identifier);
  }
}

export async function cancelAllReminders() {
  for (const kind of Object.values(NotificationIdentifier)) await cancelNotificationsWith('type', kind);
}

/** Puts these reminders in the place of all of that kind; those whose time has passed are left out. */
export async function rescheduleReminders(
  type: NotificationIdentifier,
  requests: readonly ReminderRequest[],
) {
  await cancelNotificationsWith('type', type);
  for (const { content, trigger } of requests) {
    if (trigger.date.getTime() < Date.now()) continue;
    try {
      const data = { ...content.data, type };
      await scheduleNotification({ ...content, data }, trigger.date, ANDROID_CHANNEL_ID);
    } catch (cause) {
      sentryService.captureException({
        title: 'Notifications Error',
        message: `Could not schedule a ${type}`,
        cause,
      });
    }
  }
}
