import { useSyncExternalStore } from 'react';
import { Appearance } from 'react-native';

import type { PaletteScheme } from './create-theme';

// The browser's own facility tells the scheme, but can't set one for the app.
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
