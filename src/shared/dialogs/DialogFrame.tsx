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
  /** Position of the dialog on the screen. */
  style: ViewStyle;
  children: ReactNode;
}

/** Shows a dialog over the dimmed app. */
export function DialogFrame({ dialog, style, children }: Props) {
  const opacity = useGlide(1, { from: 0, duration: ENTRANCE_MS, easing: AnimationCurveEaseInOut });

  const cancel = () => {
    if (!dialog.isCancelable) return;
    closeDialog(dialog.id);
    dialog.onLeave?.();
  };

  return (
    <ModalLayer onLeave={cancel} aria-label={dialog.title}>
      {/* Without this, the keyboard of a phone would cover the buttons of a dialog with a text field. */}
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
  // Behind the dialog, but rendered after it, so that the dialog's first control gets the focus.
  outside: { zIndex: -1 },
});
