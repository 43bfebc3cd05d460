import { useState } from 'react';

import { useAppStateEffect } from './use-app-state-effect';

/** False while the app is in the background. */
export function useIsAppActive(): boolean {
  const [isActive, setIsActive] = useState(true);
  useAppStateEffect({ onForeground: () => setIsActive(true), onBackground: () => setIsActive(false) });
  return isActive;
}
