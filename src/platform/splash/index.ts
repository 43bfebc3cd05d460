import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';

/** Keeps the phone's splash screen up until `hideSplash`. */
export const keepSplash = () => void preventAutoHideAsync().catch(() => undefined);

export const hideSplash = () => void hideAsync().catch(() => undefined);
