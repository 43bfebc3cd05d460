import { DSGrid, DSScreenColumn, Moving } from 'design-system';
import { noteNewView } from 'design-system/base/haste';
import type { Motion } from 'design-system/motion/motion';
import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { triggerSuccessHaptic } from '~/platform/haptics';

import { CONTENT_DELAY } from '../configuration';

interface Props {
  /** Called once the celebration covers the screens, which can then change without being seen. */
  onEntered: () => void;
  children: ReactNode;
}

/**
 * Shows the content of a celebration once its circles have grown. Takes no touches before the content is
 * visible.
 */
export function CelebrationFrame({ onEntered, children }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const [hasEntered, setHasEntered] = useState(false);
  const enter = useEffectEvent(() => {
    onEntered();
    // `onEntered` may re-render the screens below, which takes a moment. The content only takes touches after
    // that.
    requestAnimationFrame(() => {
      noteNewView();
      setHasEntered(true);
    });
  });

  useEffect(() => {
    triggerSuccessHaptic();
    const timer = setTimeout(() => enter(), CONTENT_DELAY + ENTER_MS);
    return () => clearTimeout(timer);
  }, []);

  return (
    <Moving motion={rise} delay={CONTENT_DELAY} style={[styles.frame, !hasEntered && styles.untouchable]}>
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[
          styles.scrolled,
          { paddingBottom: bottom + DSGrid[16], paddingTop: top + DSGrid[16] },
        ]}
      >
        <View style={[DSScreenColumn, styles.column]}>{children}</View>
      </ScrollView>
    </Moving>
  );
}

const ENTER_MS = 300;
const rise: Motion = {
  opacity: [0, { to: 1, lasts: ENTER_MS }],
  translateY: [DSGrid[24], { to: 0, lasts: ENTER_MS }],
};

const styles = StyleSheet.create({
  frame: { flex: 1 },
  untouchable: { pointerEvents: 'none' },
  scrolled: { flexGrow: 1 },
  column: {
    alignItems: 'center',
    flexGrow: 1,
    justifyContent: 'space-between',
    paddingHorizontal: DSGrid[16],
    paddingTop: DSGrid[16],
  },
});
