import { DSGrid } from 'design-system';
import { useIsLowWindow } from 'design-system/base/use-is-low-window';
import { useTopBarHeight } from 'design-system/blocks/top-navigation/use-top-bar-height';

/** Returns the space that a page needs at its top for a bar that lies over it, or 0 without a bar. */
export function useTopPadding(hasOverlayHeader: boolean, room = 120) {
  const least = useTopBarHeight() + DSGrid[8];
  const isLow = useIsLowWindow();
  if (!hasOverlayHeader) return 0;
  return isLow ? least : room;
}
