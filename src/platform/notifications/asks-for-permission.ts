import { Platform } from 'react-native';

/** Phones since Android 13 show no notification before the member has said yes. */
export const asksForNotificationPermission = Platform.OS === 'android' && Number(Platform.Version) >= 33;
