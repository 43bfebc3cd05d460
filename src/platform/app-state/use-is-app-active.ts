import { useState } from 'react';
import { AppState } from 'react-native';

import { useAppStateEffect } from './use-app-state-effect';

/** False while the app is in the background. */
export function useIsAppActive(): boolean {
  const [isActive, setIsActive] = useState(() => AppState.currentState !== 'background');
  useAppStateEffect({ onForeground: () => setIsActive(true), onBackground: () => setIsActive(false) });
  return isActive;
}
