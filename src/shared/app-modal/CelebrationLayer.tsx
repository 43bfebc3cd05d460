import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { AppModalAnimatedBackground } from './AppModalAnimatedBackground';
import { getAnimatedCircleColors } from './configuration';
import type { AppModalTypes } from './modal-requests';

interface Props {
  type: AppModalTypes;
  opacity: Animated.Value;
  children: ReactNode;
}

/** Fills the screen with growing circles, and shows the celebration over them. */
export function CelebrationLayer({ type, opacity, children }: Props) {
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { opacity }]}>
      <AppModalAnimatedBackground {...getAnimatedCircleColors({ type })} />
      <View style={styles.content}>{children}</View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ content: { flex: 1 } });
