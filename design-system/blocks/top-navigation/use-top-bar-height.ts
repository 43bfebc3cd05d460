import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useIsLowWindow } from '../../base/use-is-low-window';

const HEIGHT = 100;
/** Below the phone's own bar. */
const LEAST_HEIGHT = 56;

/** What the bar at the top of a screen takes at least. */
export function useTopBarHeight() {
  const { top } = useSafeAreaInsets();
  return useIsLowWindow() ? top + LEAST_HEIGHT : HEIGHT;
}
