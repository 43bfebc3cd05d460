import { StoryPageFrame } from 'design-system/blocks/stories/StoryPageFrame';
import { useGlide } from 'design-system/motion/use-glide';
import { Animated, Easing, StyleSheet, useWindowDimensions } from 'react-native';

import { prefersReducedMotion } from '~/platform/reduced-motion/prefers-reduced-motion';

import { TURN_CURVE, TURN_MS, type PagerPageProps } from './page-turn';

const easing = Easing.bezier(...TURN_CURVE);

/** Slides a page into or out of view. */
export function PagerPage({ place, children }: PagerPageProps) {
  const { width } = useWindowDimensions();
  const position = useGlide(place, { duration: prefersReducedMotion() ? 0 : TURN_MS, easing });
  const translateX = Animated.multiply(position, width);
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ translateX }] }]}>
      <StoryPageFrame isCurrent={place === 0} style={styles.page}>
        {children}
      </StoryPageFrame>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
