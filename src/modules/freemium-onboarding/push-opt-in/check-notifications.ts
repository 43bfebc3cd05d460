import { allowsNotificationsAsync } from '~/platform/notifications/permission';

import { requestNotifications } from './request-notifications';

/** Asks for the permission to notify, unless there is one. Failures reach the caller. */
export async function checkNotifications() {
  if (!(await allowsNotificationsAsync())) await requestNotifications();
}
