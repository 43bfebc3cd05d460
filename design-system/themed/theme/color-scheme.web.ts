import { useSyncExternalStore } from 'react';
import { Appearance } from 'react-native';

import type { PaletteScheme } from './create-theme';

// In browsers, `Appearance` can read the colour scheme, but can't set one for the app. So this file keeps the
// scheme that the app has chosen.
let chosenScheme: PaletteScheme | undefined;
const listeners = new Set<() => void>();

function subscribe(listener: () => void) {
  listeners.add(listener);
  const subscription = Appearance.addChangeListener(listener);
  return () => {
    listeners.delete(listener);
    subscription.remove();
  };
}

const getScheme = (): PaletteScheme =>
  chosenScheme ?? (Appearance.getColorScheme() === 'dark' ? 'dark' : 'light');

export const useApplicationColorScheme = () => useSyncExternalStore(subscribe, getScheme, getScheme);

export function setApplicationColorScheme(scheme?: PaletteScheme) {
  chosenScheme = scheme;
  for (const listener of listeners) listener();
}
