import grain from 'assets/images/backgrounds/image-noise-overlay.png';
import { useNativeDriver } from 'design-system/motion/timings';
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Image, StyleSheet } from 'react-native';

import { prefersReducedMotion } from '~/platform/reduced-motion/prefers-reduced-motion';

const FADE_MS = 500;
const BLUR = 8;
const GRAIN_OPACITY = 0.2;

interface Props {
  uri: string;
  shouldAnimate: boolean;
  /** Final size, as a share of the window's size. */
  scale: number;
  /** Distance above the centre of the window, in points. */
  lift: number;
  onEnd: () => void;
}

/** Shows the photo in the whole window, then blurs it and shrinks it to a card. */
export function PhotoLoggingAnimatedImage({ uri, shouldAnimate, scale, lift, onEnd }: Props) {
  const [veil] = useState(() => new Animated.Value(0));
  const [size] = useState(() => new Animated.Value(1));
  const reportEnd = useEffectEvent(onEnd);

  useEffect(() => {
    if (!shouldAnimate) return;
    Animated.timing(veil, { toValue: 1, duration: FADE_MS, useNativeDriver }).start();
    const shrinking = Animated.spring(size, {
      toValue: scale,
      delay: FADE_MS,
      damping: 5,
      overshootClamping: prefersReducedMotion(),
      stiffness: 50,
      mass: 1,
      restDisplacementThreshold: 0.01,
      restSpeedThreshold: 0.5,
      useNativeDriver,
    });
    shrinking.start(({ finished }) => {
      if (finished) reportEnd();
    });
    return () => shrinking.stop();
  }, [veil, size, shouldAnimate, scale]);

  return (
    <Animated.View style={[styles.card, { transform: [{ translateY: -lift }, { scale: size }] }]}>
      <Image source={{ uri }} style={styles.fill} />
      {shouldAnimate ? (
        <Animated.View style={[styles.fill, { opacity: veil }]}>
          <Image source={{ uri }} blurRadius={BLUR} style={styles.fill} />
          <Image source={grain} resizeMode="repeat" style={[styles.fill, { opacity: GRAIN_OPACITY }]} />
        </Animated.View>
      ) : null}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: {
    ...StyleSheet.absoluteFill,
    borderRadius: 32,
    boxShadow: '0 4px 44px #0000003C, 0 -4px 44px #0000003C',
    overflow: 'hidden',
  },
  fill: { ...StyleSheet.absoluteFill, height: '100%', width: '100%' },
});
