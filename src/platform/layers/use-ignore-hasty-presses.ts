import { noteNewView } from 'design-system/base/haste';
import { useEffect } from 'react';

/**
 * Call this in layers over the screen. For a moment after they open or close, a second tap in the same place
 * is ignored: the member hasn't seen yet what is there now.
 */
export function useIgnoreHastyPresses(isCovering = true) {
  useEffect(() => {
    if (!isCovering) return undefined;
    noteNewView();
    return noteNewView;
  }, [isCovering]);
}
