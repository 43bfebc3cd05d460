import { DSGrid } from 'design-system';
import { useIsLowWindow } from 'design-system/base/use-is-low-window';
import { useTopBarHeight } from 'design-system/blocks/top-navigation/use-top-bar-height';

/** What stands at the top of a page keeps clear of the bar that lies over it, if one does. */
export function useRoomForBar(hasOverlayHeader: boolean, room = 120) {
  const least = useTopBarHeight() + DSGrid[8];
  const isLow = useIsLowWindow();
  if (!hasOverlayHeader) return 0;
  return isLow ? least : room;
}
