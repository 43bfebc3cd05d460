import { allowsNotificationsAsync } from '~/platform/notifications/permission';

import { requestNotifications } from './request-notifications';

/** Asks for permission to send notifications, unless the app already has it. Rejects if that fails. */
export async function checkNotifications() {
  if (!(await allowsNotificationsAsync())) await requestNotifications();
}
