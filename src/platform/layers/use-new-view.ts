import { noteView } from 'design-system/base/haste';
import { useEffect } from 'react';

/** For what lies over the screen: nobody has seen it as it comes, nor what it uncovers as it goes. */
export function useNewView(isCovering = true) {
  useEffect(() => {
    if (!isCovering) return undefined;
    noteView();
    return noteView;
  }, [isCovering]);
}
