import { marketingMessages } from '~/platform/marketing-messages';
import { allowsNotificationsAsync } from '~/platform/notifications/permission';

/** Subscribes members of both editions to marketing pushes if they allow notifications. */
export async function setupBrazeNotifications() {
  if (await allowsNotificationsAsync()) marketingMessages.setPushSubscription('optedin');
}
