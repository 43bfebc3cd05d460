import {
  getNotificationPermission,
  openNotificationSettings,
  requestNotificationPermission,
} from '~/platform/notifications';

import type { NotificationPermission } from './types';

export async function allowsNotificationsAsync(): Promise<boolean> {
  const { status } = await getNotificationPermission();
  return status === 'granted';
}

/**
 * Asks for the permission. If it is already granted, or the phone won't ask again, opens the phone's settings
 * instead.
 */
export async function registerForPushNotificationsAsync(): Promise<NotificationPermission['status']> {
  const { status, canAskAgain } = await getNotificationPermission();
  if (status !== 'granted' && canAskAgain) {
    const answer = await requestNotificationPermission();
    return answer.status === 'granted' ? 'granted' : 'denied';
  }
  await openNotificationSettings();
  return status === 'granted' ? 'granted' : 'undetermined';
}
