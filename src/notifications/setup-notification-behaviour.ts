import { createNotificationChannel, showNotificationsWhileOpen } from '~/platform/notifications';

export const ANDROID_CHANNEL_ID = 'reminders';

export async function setupNotificationBehaviour() {
  showNotificationsWhileOpen();
  await createNotificationChannel({
    id: ANDROID_CHANNEL_ID,
    name: 'Reminders',
    vibrationPattern: [0, 250, 250, 250],
    lightColor: '#FF231F7C',
  });
}
