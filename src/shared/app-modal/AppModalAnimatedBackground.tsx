import { useGlide } from 'design-system/motion/use-glide';
import { Animated, Easing, StyleSheet, useWindowDimensions, View } from 'react-native';

import { prefersReducedMotion } from '~/platform/reduced-motion/prefers-reduced-motion';

import { CONTENT_DELAY } from './configuration';

const SECOND_CIRCLE_DELAY = 200;
/** Distance from the bottom of the screen to the centre of the circles when they start to grow, in points. */
const START_HEIGHT = 100;

const easing = Easing.inOut(Easing.quad);

const useGrowth = (delay: number) =>
  useGlide(1, { from: prefersReducedMotion() ? 1 : 0, delay, duration: CONTENT_DELAY, easing });

interface Props {
  circle1Color?: string;
  circle2Color?: string;
}

/** Two circles that rise from the bottom, one after the other, until each covers the whole screen. */
export function AppModalAnimatedBackground({ circle1Color, circle2Color }: Props) {
  const { width, height } = useWindowDimensions();
  const radius = Math.max(height, Math.hypot(width, height) / 2);

  const circleStyle = (growth: Animated.Value, backgroundColor?: string) => ({
    backgroundColor,
    borderRadius: radius,
    height: 2 * radius,
    left: width / 2 - radius,
    position: 'absolute' as const,
    top: height / 2 - radius,
    transform: [
      {
        translateY: growth.interpolate({
          inputRange: [0, 1],
          outputRange: [height / 2 - START_HEIGHT, 0],
        }),
      },
      { scale: growth },
    ],
    width: 2 * radius,
  });

  return (
    <View style={styles.layer}>
      <Animated.View style={circleStyle(useGrowth(0), circle1Color)} />
      <Animated.View style={circleStyle(useGrowth(SECOND_CIRCLE_DELAY), circle2Color)} />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
});
