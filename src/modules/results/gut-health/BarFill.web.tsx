import { DSBorderRadius } from 'design-system';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { prefersReducedMotion } from '~/platform/reduced-motion/prefers-reduced-motion';
import { BAR_CHART_ELEMENT_HEIGHT } from '../shared/results-constants';

import { FALL_CURVE, FALL_MS, type BarFillProps } from './bar-fall';

/** The coloured part of a bar. Animated with CSS, so that no script has to run while a hundred bars move. */
export const BarFill = ({ fill, color }: BarFillProps) => (
  <View
    testID="bar-fill"
    style={[
      styles.fill,
      !prefersReducedMotion() && styles.falling,
      { backgroundColor: color, clipPath: shownFrom(BAR_CHART_ELEMENT_HEIGHT * (1 - fill)) } as ViewStyle,
    ]}
  />
);

/**
 * Returns a clip path that hides the bar above `top`. If the bars moved instead, each would need a layer of
 * its own.
 */
const shownFrom = (top: number) => `inset(${top}px 0 0 round ${DSBorderRadius[12]}px)`;

const curve = `cubic-bezier(${FALL_CURVE.join()})`;

const styles = StyleSheet.create({
  fill: { height: BAR_CHART_ELEMENT_HEIGHT },
  falling: {
    // The first time, the bar drops from its full height.
    animationKeyframes: { from: { clipPath: shownFrom(0) } },
    animationDuration: `${FALL_MS}ms`,
    animationTimingFunction: curve,
    transitionProperty: 'clip-path',
    transitionDuration: `${FALL_MS}ms`,
    transitionTimingFunction: curve,
  } as ViewStyle,
});
