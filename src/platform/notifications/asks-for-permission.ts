import { Platform } from 'react-native';

/** True on Android 13 and later, where notifications need the member's permission. */
export const asksForNotificationPermission = Platform.OS === 'android' && Number(Platform.Version) >= 33;
