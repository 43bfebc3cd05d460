import { useLayoutEffect, useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { returnFocusToScreen } from './move-focus';

interface Props {
  isCovered: boolean;
  children: ReactNode;
}

/** The keyboard's focus returns to where it was when the cover is gone. */
export function LowerLayer({ isCovered, children }: Props) {
  const view = useRef<View>(null);
  const lastFocus = useRef<Element>(null);

  useLayoutEffect(() => {
    const layer = view.current as unknown as HTMLElement;
    if (isCovered) lastFocus.current = document.activeElement;
    layer.inert = isCovered;
    // Not while React still changes the page: it would put the focus back into the cover, which is yet to fade out.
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
