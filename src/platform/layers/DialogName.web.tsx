import { useEffect, useRef } from 'react';
import { View } from 'react-native';

/** Names the dialog that it stands in after the dialog's heading. */
export function DialogName() {
  const place = useRef<View>(null);
  useEffect(() => {
    const dialog = (place.current as unknown as HTMLElement).closest('[role=dialog]');
    const heading = dialog?.querySelector('[role=heading]')?.textContent;
    if (heading) dialog.setAttribute('aria-label', heading);
  }, []);
  return <View ref={place} />;
}
