import { Linking } from 'react-native';

/** Where the phone lists what this app may do. */
export const openAppSettings = () => void Linking.openSettings();

export const canOpenAppSettings = true;
