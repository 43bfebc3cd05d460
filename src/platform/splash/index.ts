import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';

let resolve: () => void = () => undefined;

/** Resolves when the first screen is visible. */
export const splashHidden = new Promise<void>((settle) => {
  resolve = settle;
});

/** Keeps the phone's splash screen visible until `hideSplash` is called. */
export const keepSplash = () => void preventAutoHideAsync().catch(() => undefined);

export const hideSplash = () =>
  void hideAsync()
    .finally(() => resolve())
    .catch(() => undefined);
