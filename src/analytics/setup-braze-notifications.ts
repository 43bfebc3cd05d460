import { marketingMessages } from '~/platform/marketing-messages';
import { allowsNotificationsAsync } from '~/platform/notifications/permission';

/** Marketing pushes reach members of both editions who allow notifications. */
export async function setupBrazeNotifications() {
  if (await allowsNotificationsAsync()) marketingMessages.setPushSubscription('optedin');
}
