import { Linking, Platform } from 'react-native';

/**
 * True on Android 14 and later. There, reminders may come up to an hour late, until the member allows alarms
 * in the phone's settings.
 */
export const mayRemindLate = Platform.OS === 'android' && Number(Platform.Version) >= 34;

export const openAlarmSettings = () =>
  Linking.sendIntent('android.settings.REQUEST_SCHEDULE_EXACT_ALARM').catch(() => Linking.openSettings());
