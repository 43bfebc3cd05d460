import { noteView } from 'design-system/base/haste';
import { useEffect } from 'react';

/**
 * Call this in layers over the screen. For a moment after they open or close, a second tap in the same place
 * is ignored: the member hasn't seen yet what is there now.
 */
export function useNewView(isCovering = true) {
  useEffect(() => {
    if (!isCovering) return undefined;
    noteView();
    return noteView;
  }, [isCovering]);
}
