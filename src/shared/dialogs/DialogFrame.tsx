import { DSBackdrop, DSGrid, Touchable } from 'design-system';
import { AnimationCurveEaseInOut } from 'design-system/motion/timings';
import { useGlide } from 'design-system/motion/use-glide';
import type { ReactNode } from 'react';
import { Animated, KeyboardAvoidingView, StyleSheet, type ViewStyle } from 'react-native';

import { closeDialog, type Dialog } from '~/platform/dialogs';
import { ModalLayer } from '~/platform/layers/ModalLayer';

const ENTRANCE_MS = 150;

interface Props {
  dialog: Dialog;
  /** How the dialog lies on the screen. */
  style: ViewStyle;
  children: ReactNode;
}

/** Lays a dialog over the whole app, which it dims. */
export function DialogFrame({ dialog, style, children }: Props) {
  const opacity = useGlide(1, { from: 0, duration: ENTRANCE_MS, easing: AnimationCurveEaseInOut });

  const cancel = () => {
    if (!dialog.isCancelable) return;
    closeDialog(dialog.id);
    dialog.onLeave?.();
  };

  return (
    <ModalLayer onLeave={cancel} aria-label={dialog.title}>
      {/* A phone's keyboard would lie over the buttons of a dialog with a field. */}
      <KeyboardAvoidingView behavior="padding" style={styles.window}>
        <Animated.View style={[styles.screen, style, { opacity }]}>
          {children}
          <Touchable style={[StyleSheet.absoluteFill, styles.outside]} onPress={cancel} accessible={false} />
        </Animated.View>
      </KeyboardAvoidingView>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1 },
  screen: { flex: 1, padding: DSGrid[24], backgroundColor: DSBackdrop },
  // Behind the dialog, but after it in order: the first control takes the focus.
  outside: { zIndex: -1 },
});
