import { useEffect, useLayoutEffect, useRef, type ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { returnFocusToScreen } from './move-focus';
import { nameLayer } from './name-layer';

// What had the focus may make way for something else, such as a button for that of the next page, or go with its dialog.
document.addEventListener('focusout', returnFocusToScreen);

interface Props {
  isOpen: boolean;
  children: ReactNode;
}

/** Takes the keyboard and the screen reader to the screen that opens, and back to where they were on it. */
export function ScreenLayer({ isOpen, children }: Props) {
  const view = useRef<View>(null);
  const lastFocus = useRef<HTMLElement>(null);

  useLayoutEffect(() => {
    const layer = view.current as unknown as HTMLElement;
    const remember = ({ target }: { target: EventTarget | null }) => {
      lastFocus.current = target as HTMLElement;
    };
    // A field that takes the focus by itself has it before anybody listens.
    if (layer.contains(document.activeElement)) remember({ target: document.activeElement });
    layer.addEventListener('focusin', remember);
    return () => layer.removeEventListener('focusin', remember);
  }, []);

  useEffect(() => {
    if (!isOpen) return;
    const layer = view.current as unknown as HTMLElement;
    const stopNaming = nameLayer(layer);
    let frame = requestAnimationFrame(function takeFocus() {
      if (layer.contains(document.activeElement)) return;
      // A screen that was covered takes some frames to be there again.
      if (layer.closest("[style*='display: none']")) {
        frame = requestAnimationFrame(takeFocus);
        return;
      }
      lastFocus.current?.focus({ preventScroll: true });
      // What had the focus may be gone, or hidden since.
      if (!layer.contains(document.activeElement)) layer.focus({ preventScroll: true });
    });
    return () => {
      stopNaming();
      cancelAnimationFrame(frame);
    };
  }, [isOpen]);

  return (
    <View ref={view} role="main" tabIndex={-1} style={styles.layer}>
      {children}
    </View>
  );
}

// Where overflow is merely hidden, a control that takes the focus can still scroll the whole screen away.
const clipped = { overflow: 'clip' } as unknown as ViewStyle;

const styles = StyleSheet.create({ layer: { ...clipped, flex: 1, outlineWidth: 0 } });
