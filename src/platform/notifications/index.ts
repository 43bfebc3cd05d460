import * as Notifications from 'expo-notifications';
import { Linking } from 'react-native';

import type {
  NotificationChannel,
  NotificationContent,
  NotificationPermission,
  NotificationTap,
  ScheduledNotification,
} from './types';

export async function getNotificationPermission(): Promise<NotificationPermission> {
  const { granted, status, canAskAgain } = await Notifications.getPermissionsAsync();
  return { status: granted ? 'granted' : status, canAskAgain };
}

export async function requestNotificationPermission(): Promise<NotificationPermission> {
  const { granted, status, canAskAgain } = await Notifications.requestPermissionsAsync();
  return { status: granted ? 'granted' : status, canAskAgain };
}

export const openNotificationSettings = () => Linking.openSettings();

export async function createNotificationChannel({ id, ...channel }: NotificationChannel) {
  await Notifications.setNotificationChannelAsync(id, {
    ...channel,
    importance: Notifications.AndroidImportance.MAX,
  });
}

/** Without this, the phone doesn't show notifications that arrive while the app is open. */
export function showNotificationsWhileOpen() {
  Notifications.setNotificationHandler({
    handleNotification: async () => ({
      shouldShowBanner: true,
      shouldShowList: true,
      shouldPlaySound: true,
      shouldSetBadge: true,
    }),
  });
}

export async function getScheduledNotifications(): Promise<ScheduledNotification[]> {
  const requests = await Notifications.getAllScheduledNotificationsAsync();
  return requests.map(({ identifier, content }) => ({
    identifier,
    content: { title: content.title ?? '', body: content.body ?? undefined, data: content.data },
  }));
}

export async function scheduleNotification(content: NotificationContent, date: Date, channelId?: string) {
  await Notifications.scheduleNotificationAsync({
    content,
    trigger: { type: Notifications.SchedulableTriggerInputTypes.DATE, date, channelId },
  });
}

export const cancelNotification = (identifier: string) =>
  Notifications.cancelScheduledNotificationAsync(identifier);

/** Returns the token with which the push service reaches this phone. */
export async function getPushToken(): Promise<string | undefined> {
  const { data } = await Notifications.getDevicePushTokenAsync();
  return typeof data === 'string' ? data : undefined;
}

export function useLastNotificationTap(): NotificationTap | undefined {
  const notification = Notifications.useLastNotificationResponse()?.notification;
  return (
    notification && { data: notification.request.content.data ?? {}, shownAt: new Date(notification.date) }
  );
}
