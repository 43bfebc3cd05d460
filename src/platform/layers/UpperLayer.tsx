import { useEffect, useEffectEvent, useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useHardwareBack } from '~/platform/hardware-back/use-hardware-back';

import { moveFocus } from './move-focus';
import { useIgnoreHastyPresses } from './use-ignore-hasty-presses';

interface Props {
  /**
   * If false, the layer is rendered in advance, so that it can open at once. It takes no touches, and screen
   * readers skip it. Default: true.
   */
  isOpen?: boolean;
  /** Called when the member presses the back button or Escape. */
  onLeave: () => void;
  /** Whether the layer is closing. If so, it takes no more touches. */
  isLeaving: boolean;
  children: ReactNode;
}

/**
 * Covers the screen. Put everything below it into a `LowerLayer`, so that screen readers and the keyboard
 * skip it.
 */
export function UpperLayer({ isOpen = true, onLeave, isLeaving, children }: Props) {
  const view = useRef<View>(null);
  const leave = useEffectEvent(onLeave);

  useHardwareBack(() => {
    if (isOpen) onLeave();
    return isOpen;
  });
  useEffect(() => (isOpen && view.current ? moveFocus(view.current, () => leave()) : undefined), [isOpen]);
  useIgnoreHastyPresses(isOpen && !isLeaving);

  return (
    <View
      ref={view}
      // As in `LowerLayer`: otherwise its children would leave the screen for a moment when it opens or
      // closes.
      collapsable={false}
      role="dialog"
      aria-modal
      aria-hidden={!isOpen}
      tabIndex={-1}
      style={[styles.layer, isLeaving || !isOpen ? styles.leaving : styles.open]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: StyleSheet.absoluteFill,
  leaving: { pointerEvents: 'none' },
  // In browsers, "box-none" only works in a style sheet.
  open: { pointerEvents: 'box-none' },
});
