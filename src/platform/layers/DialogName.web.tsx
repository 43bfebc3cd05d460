import { useEffect, useRef } from 'react';
import { View } from 'react-native';

import { nameLayer } from './name-layer';

/** Names the dialog that it stands in, if need be after what it shows. */
export function DialogName({ name }: { name?: string }) {
  const place = useRef<View>(null);
  useEffect(() => {
    // There is no place while what stands beside it still loads. The role comes later, once the window has the focus.
    const dialog = (place.current as unknown as HTMLElement | null)?.closest<HTMLElement>('[aria-modal]');
    if (!name) return dialog ? nameLayer(dialog) : undefined;
    dialog?.setAttribute('aria-label', name);
    return undefined;
  }, [name]);
  return <View ref={place} />;
}
