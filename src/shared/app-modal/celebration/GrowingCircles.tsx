import { LoopingMotion } from 'design-system';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { prefersReducedMotion } from '~/platform/reduced-motion/prefers-reduced-motion';

import { getAnimatedCircleColors } from '../configuration';
import type { AppModalTypes } from '../modal-requests';

interface Props {
  type: AppModalTypes;
  /** How often the circles grow. Afterwards, they stay large. By default, they never stop. */
  rounds?: number;
}

/** Two circles that grow behind the picture, one inside the other. Not shown with reduced motion. */
export function GrowingCircles({ type, rounds }: Props) {
  const { height: radius } = useWindowDimensions();
  const { circle1Color, circle2Color } = getAnimatedCircleColors({ type });
  if (prefersReducedMotion()) return null;
  return (
    <View style={styles.middle}>
      <LoopingMotion
        motion="grow"
        duration={3000}
        rounds={rounds}
        style={[styles.circle, circleOf(radius, circle1Color)]}
      >
        <View style={circleOf(INNER_SHARE * radius, circle2Color)} />
      </LoopingMotion>
    </View>
  );
}

const INNER_SHARE = 0.9;

const circleOf = (radius: number, backgroundColor?: string) => ({
  backgroundColor,
  borderRadius: radius,
  height: 2 * radius,
  width: 2 * radius,
});

const styles = StyleSheet.create({
  middle: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  circle: { alignItems: 'center', flexShrink: 0, justifyContent: 'center' },
});
