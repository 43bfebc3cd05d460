import { useEffect, useRef } from 'react';
import { View } from 'react-native';

const TITLES = ['[role=heading]', '[role=tab][aria-selected=true]'];

/** Names the dialog that it stands in, if need be after the dialog's heading or its open tab. */
export function DialogName({ name }: { name?: string }) {
  const place = useRef<View>(null);
  useEffect(() => {
    // A window is a dialog only once it has the focus, a moment after it was drawn.
    const timer = setTimeout(() => {
      // There is no place while what stands beside it still loads.
      const dialog = (place.current as unknown as HTMLElement | null)?.closest('[role=dialog]');
      const titles = TITLES.map((title) => dialog?.querySelector(title)?.textContent);
      const label = [name, ...titles].find(Boolean);
      if (label) dialog?.setAttribute('aria-label', label);
    });
    return () => clearTimeout(timer);
  }, [name]);
  return <View ref={place} />;
}
