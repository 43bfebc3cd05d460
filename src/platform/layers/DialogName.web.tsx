import { useEffect, useRef } from 'react';
import { View } from 'react-native';

const TITLES = ['[role=heading]', '[role=tab][aria-selected=true]'];

/** Names the dialog that it stands in after the dialog's heading, or else after its open tab. */
export function DialogName() {
  const place = useRef<View>(null);
  useEffect(() => {
    // A window is a dialog only once it has the focus, a moment after it was drawn.
    const timer = setTimeout(() => {
      // There is no place while what stands beside it still loads.
      const dialog = (place.current as unknown as HTMLElement | null)?.closest('[role=dialog]');
      const name = TITLES.map((title) => dialog?.querySelector(title)?.textContent).find(Boolean);
      if (name) dialog?.setAttribute('aria-label', name);
    });
    return () => clearTimeout(timer);
  }, []);
  return <View ref={place} />;
}
