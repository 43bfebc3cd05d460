import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';

let resolve: () => void = () => undefined;

/** Settles when the first screen shows. */
export const splashHidden = new Promise<void>((settle) => {
  resolve = settle;
});

/** Keeps the phone's splash screen up until `hideSplash`. */
export const keepSplash = () => void preventAutoHideAsync().catch(() => undefined);

export const hideSplash = () =>
  void hideAsync()
    .finally(() => resolve())
    .catch(() => undefined);
