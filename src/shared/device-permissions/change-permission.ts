import { canOpenAppSettings, openAppSettings } from '~/platform/app-settings';
import { canAskForCamera } from '~/platform/camera/can-ask-for-camera';
import { useCameraPermission } from '~/platform/camera/use-camera-permission';
import { showAlert } from '~/platform/dialogs';
import {
  allowsNotificationsAsync,
  registerForPushNotificationsAsync,
} from '~/platform/notifications/permission';
import '~/translations/en/user-settings';
import { t } from '~/translations/i18n';

/** Tells the member where to change a permission. Used in browsers, whose settings the app can't open. */
const tellWhereToChange = () =>
  showAlert({ title: t('user-settings.in-browser.title'), message: t('user-settings.in-browser.body') });

/**
 * Asks for the permission to send notifications. If the member has already decided, leads to the settings.
 */
export async function changeNotifications(): Promise<void> {
  const wereAllowed = await allowsNotificationsAsync();
  const answer = await registerForPushNotificationsAsync();
  if (!canOpenAppSettings && (wereAllowed || answer !== 'granted')) tellWhereToChange();
}

/**
 * Returns the camera permission. `change` asks for it, or leads to the settings if the member has already
 * decided.
 */
export function useCameraAccess() {
  const { status, request } = useCameraPermission();
  return {
    status,
    request,
    async change() {
      if (canOpenAppSettings ? status !== 'granted' && (await canAskForCamera()) : status === 'undetermined')
        await request();
      else if (canOpenAppSettings) openAppSettings();
      else tellWhereToChange();
    },
  };
}
