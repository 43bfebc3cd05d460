import { useEffect, useEffectEvent, useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useHardwareBack } from '~/platform/hardware-back/use-hardware-back';

import { moveFocus } from './move-focus';
import { useNewView } from './use-new-view';

interface Props {
  /** What has to show at once is drawn ahead: until it opens, nobody sees or reaches it. */
  isOpen?: boolean;
  /** The back button was pressed, or Escape. */
  onLeave: () => void;
  /** It is on its way out, and takes no more touches. */
  isLeaving: boolean;
  children: ReactNode;
}

/** Covers the screen, for screen readers and the keyboard too. What lies under it stands in a `LowerLayer`. */
export function UpperLayer({ isOpen = true, onLeave, isLeaving, children }: Props) {
  const view = useRef<View>(null);
  const leave = useEffectEvent(onLeave);

  useHardwareBack(() => {
    if (isOpen) onLeave();
    return isOpen;
  });
  useEffect(() => (isOpen && view.current ? moveFocus(view.current, () => leave()) : undefined), [isOpen]);
  useNewView(isOpen && !isLeaving);

  return (
    <View
      ref={view}
      // As in a `LowerLayer`: what it holds stays on the screen as it opens and leaves.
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
  // Browsers know this value only from a style sheet.
  open: { pointerEvents: 'box-none' },
});
