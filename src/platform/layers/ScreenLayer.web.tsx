import { useEffect, useLayoutEffect, useRef, type ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { returnFocusToScreen } from './move-focus';
import { nameLayer } from './name-layer';

// The focused control may disappear, for example with its dialog. The open screen then gets the focus.
document.addEventListener('focusout', returnFocusToScreen);

interface Props {
  isOpen: boolean;
  children: ReactNode;
}

/**
 * Moves the focus to a screen when it opens, or back to the control that had it there before. The keyboard
 * and the screen reader follow.
 */
export function ScreenLayer({ isOpen, children }: Props) {
  const view = useRef<View>(null);
  const lastFocus = useRef<HTMLElement>(null);

  useLayoutEffect(() => {
    const layer = view.current as unknown as HTMLElement;
    const remember = ({ target }: { target: EventTarget | null }) => {
      lastFocus.current = target as HTMLElement;
    };
    // A field with `autoFocus` has the focus before the listener is added.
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
      // A screen that was covered stays hidden for a few more frames.
      if (layer.closest("[style*='display: none']")) {
        frame = requestAnimationFrame(takeFocus);
        return;
      }
      lastFocus.current?.focus({ preventScroll: true });
      // The control that had the focus may be missing or hidden now.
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

// With `overflow: hidden`, a control that gets the focus could still scroll the whole screen out of view.
const clipped = { overflow: 'clip' } as unknown as ViewStyle;

const styles = StyleSheet.create({ layer: { ...clipped, flex: 1, outlineWidth: 0 } });
