import { useEffect, useRef } from 'react';
import { View } from 'react-native';

/** Names the dialog that it stands in after the dialog's heading, or else after its open tab. */
export function DialogName() {
  const place = useRef<View>(null);
  useEffect(() => {
    const dialog = (place.current as unknown as HTMLElement).closest('[role=dialog]');
    const name = ['[role=heading]', '[role=tab][aria-selected=true]']
      .map((title) => dialog?.querySelector(title)?.textContent)
      .find(Boolean);
    if (name) dialog?.setAttribute('aria-label', name);
  }, []);
  return <View ref={place} />;
}
