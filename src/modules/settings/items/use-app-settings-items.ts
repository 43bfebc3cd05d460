import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';

import { Cohort } from '~/domain/test-programme/study';
import { useAppStateEffect } from '~/platform/app-state/use-app-state-effect';
import { showAlert } from '~/platform/dialogs';
import { allowsNotificationsAsync } from '~/platform/notifications/permission';
import { mayRemindLate, openAlarmSettings } from '~/platform/notifications/punctual-reminders';
import { changeNotifications, useCameraAccess } from '~/shared/device-permissions/change-permission';
import { usePrimaryStudy } from '~/store/slices/auth-selectors';
import '~/translations/en/user-settings';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import type { MenuItem } from '../SettingsMenuBlock';

const describe = (isOn: boolean) => t(isOn ? 'user-settings.on' : 'user-settings.off');

function useNotificationsItem(): MenuItem {
  const [isAllowed, setIsAllowed] = useState(true);
  const refresh = useCallback(() => void allowsNotificationsAsync().then(setIsAllowed, () => undefined), []);
  useFocusEffect(refresh);
  // The member may have changed the permission in the phone's settings.
  useAppStateEffect({ onForeground: refresh });
  const change = async () => {
    await changeNotifications();
    refresh();
    if (mayRemindLate && (await allowsNotificationsAsync())) offerPunctualReminders();
  };
  return {
    iconName: 'NotificationBell',
    textLabel: t('user-settings.manage-notifications'),
    option: 'manage_notifications',
    indicator: describe(isAllowed),
    onPress: () => void change().catch(() => undefined),
  };
}

/**
 * Offers to open the phone's settings for alarms. Without that permission, reminders may come too late for
 * the tests.
 */
const offerPunctualReminders = () =>
  showAlert({
    title: t('user-settings.punctual-reminders.title'),
    message: t('user-settings.punctual-reminders.body'),
    buttons: [
      { text: t('user-settings.punctual-reminders.decline') },
      { text: t('user-settings.punctual-reminders.accept'), onPress: () => void openAlarmSettings() },
    ],
  });

function useCameraItem(): MenuItem {
  const { status, request, change } = useCameraAccess();
  useEffect(() => {
    if (status === 'undetermined') void request();
  }, [status, request]);

  return {
    iconName: 'CameraPath',
    textLabel: t('user-settings.camera-access'),
    option: 'camera_access',
    indicator: describe(status === 'granted'),
    onPress: () => void change(),
  };
}

/**
 * Returns the rows for notifications, the camera and the login of the sensor's app. The last one is missing
 * for members without a sensor.
 */
export function useAppSettingsItems(): MenuItem[] {
  const navigation = useAppNavigation();
  const hasSensor = usePrimaryStudy()?.cohort !== Cohort.NS;
  const notifications = useNotificationsItem();
  const camera = useCameraItem();
  if (!hasSensor) return [notifications, camera];
  return [
    notifications,
    camera,
    {
      iconName: 'BsSensorBig2',
      textLabel: t('user-settings.ll-login-info'),
      option: 'll_login_info',
      onPress: () => navigation.push('LibreLoginInfo'),
    },
  ];
}
