import { useEffect, useRef } from 'react';
import { View } from 'react-native';

import { nameLayer } from './name-layer';

/** Names the dialog that it stands in, if need be after what it shows. */
export function DialogName({ name }: { name?: string }) {
  const place = useRef<View>(null);
  useEffect(() => {
    // A window is a dialog only once it has the focus, a moment after it was drawn.
    let stopNaming: (() => void) | undefined;
    const timer = setTimeout(() => {
      // There is no place while what stands beside it still loads.
      const dialog = (place.current as unknown as HTMLElement | null)?.closest<HTMLElement>('[role=dialog]');
      if (name) dialog?.setAttribute('aria-label', name);
      else stopNaming = dialog ? nameLayer(dialog) : undefined;
    });
    return () => {
      clearTimeout(timer);
      stopNaming?.();
    };
  }, [name]);
  return <View ref={place} />;
}
