import { LinearGradient } from 'design-system/blocks/utils/LinearGradient';
import { useNativeDriver } from 'design-system/motion/timings';
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';

import { prefersReducedMotion } from '~/platform/reduced-motion/prefers-reduced-motion';

const BAND = 56;
const SWEEP_MS = 2000;

interface Props {
  shouldAnimate: boolean;
  from: number;
  to: number;
}

/** A band of light that moves down and up while `shouldAnimate` is true. */
export function AnimatedScanLine({ shouldAnimate, from, to }: Props) {
  const [offset] = useState(() => new Animated.Value(from - BAND));
  useEffect(() => {
    if (!shouldAnimate || prefersReducedMotion()) return;
    const sweepTo = (toValue: number) =>
      Animated.timing(offset, {
        toValue,
        duration: SWEEP_MS,
        easing: Easing.inOut(Easing.quad),
        useNativeDriver,
      });
    const sweeping = Animated.loop(Animated.sequence([sweepTo(to), sweepTo(from - BAND)]));
    sweeping.start();
    return () => sweeping.stop();
  }, [offset, shouldAnimate, from, to]);

  return (
    <Animated.View style={[styles.band, { transform: [{ translateY: offset }] }]}>
      <LinearGradient colors={['#FFFFFF00', '#FFFFFF4D', '#FFFFFF00']} style={styles.light} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  band: { height: BAND, left: 0, pointerEvents: 'none', position: 'absolute', right: 0, top: 0 },
  light: { flex: 1 },
});
