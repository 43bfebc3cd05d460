import { Linking } from 'react-native';

/** Opens the phone's settings for this app, with its permissions. */
export const openAppSettings = () => void Linking.openSettings();

export const canOpenAppSettings = true;
