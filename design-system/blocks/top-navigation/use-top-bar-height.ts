import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useIsLowWindow } from '../../base/use-is-low-window';

const HEIGHT = 100;
/** In points, without the phone's status bar. */
const LEAST_HEIGHT = 56;

/** Returns the minimum height of the bar at the top of a screen. */
export function useTopBarHeight() {
  const { top } = useSafeAreaInsets();
  return useIsLowWindow() ? top + LEAST_HEIGHT : HEIGHT;
}
