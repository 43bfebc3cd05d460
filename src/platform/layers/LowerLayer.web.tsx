import { useLayoutEffect, useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { returnFocusToScreen } from './move-focus';

interface Props {
  isCovered: boolean;
  children: ReactNode;
}

/** Makes the layer inert while it is covered. Afterwards, the focus returns to where it was. */
export function LowerLayer({ isCovered, children }: Props) {
  const view = useRef<View>(null);
  const lastFocus = useRef<Element>(null);

  useLayoutEffect(() => {
    const layer = view.current as unknown as HTMLElement;
    if (isCovered) lastFocus.current = document.activeElement;
    layer.inert = isCovered;
    // The effect's cleanup would be too early: React would move the focus back to the cover, which is still
    // fading out.
    if (!isCovered && lastFocus.current instanceof HTMLElement) {
      lastFocus.current.focus({ preventScroll: true });
      lastFocus.current = null;
      returnFocusToScreen();
    }
  }, [isCovered]);

  return (
    <View ref={view} style={styles.layer}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ layer: { flex: 1 } });
