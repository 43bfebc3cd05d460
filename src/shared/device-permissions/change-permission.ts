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

/** Where the app can't lead to the settings that decide. */
const tellWhereToChange = () =>
  showAlert({ title: t('user-settings.in-browser.title'), message: t('user-settings.in-browser.body') });

/** For entries of settings: asks for notifications, or leads to where that was decided already. */
export async function changeNotifications(): Promise<void> {
  const wereAllowed = await allowsNotificationsAsync();
  const answer = await registerForPushNotificationsAsync();
  if (!canOpenAppSettings && (wereAllowed || answer !== 'granted')) tellWhereToChange();
}

/** For entries of settings: asks for the camera, or leads to where that was decided already. */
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
