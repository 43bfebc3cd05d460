import { Platform } from 'react-native';

/** True on Android 13 and later, where notifications need the member's permission. */
export const asksForNotificationPermission = Platform.OS === 'android' && Number(Platform.Version) >= 33;

/** True on Android 12 and older, where apps may show notifications without asking. */
export const mayNotifyUnasked = Platform.OS === 'android' && !asksForNotificationPermission;
