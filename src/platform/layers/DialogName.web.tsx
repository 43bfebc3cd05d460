import { useEffect, useRef } from 'react';
import { View } from 'react-native';

import { nameLayer } from './name-layer';

/** Names the surrounding dialog for screen readers, by `name` or else by its title. */
export function DialogName({ name }: { name?: string }) {
  const place = useRef<View>(null);
  useEffect(() => {
    // `place.current` is empty while a sibling is still loading. The dialog gets its role only later, so this
    // looks for `aria-modal`.
    const dialog = (place.current as unknown as HTMLElement | null)?.closest<HTMLElement>('[aria-modal]');
    if (!name) return dialog ? nameLayer(dialog) : undefined;
    dialog?.setAttribute('aria-label', name);
    return undefined;
  }, [name]);
  return <View ref={place} />;
}
