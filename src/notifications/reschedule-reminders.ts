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
  /** A tap on the notification opens the `link` in its data. */
  content: NotificationContent & { data?: { link: string } };
  trigger: { date: Date };
}

let lastChange: Promise<unknown> = Promise.resolve();

/**
 * Runs the changes one after the other. Otherwise, if the member logged out while reminders were being
 * scheduled, the last ones would stay.
 */
function inTurn(change: () => Promise<void>): Promise<void> {
  const settled = lastChange.then(change, change);
  lastChange = settled;
  return settled;
}

export async function cancelNotificationsWith(field: string, value: string) {
  for (const { identifier, content } of await getScheduledNotifications()) {
    if (content.data?.[field] === value) await cancelNotification(identifier);
  }
}

export const cancelAllReminders = () =>
  inTurn(async () => {
    for (const kind of Object.values(NotificationIdentifier)) await cancelNotificationsWith('type', kind);
  });

/** Replaces all reminders of this kind. Skips new ones whose time has passed. */
export const rescheduleReminders = (type: NotificationIdentifier, requests: readonly ReminderRequest[]) =>
  inTurn(() => replaceReminders(type, requests));

async function replaceReminders(type: NotificationIdentifier, requests: readonly ReminderRequest[]) {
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
