import { DSBorderRadius } from 'design-system';
import { useGlide } from 'design-system/motion/use-glide';
import { Animated, Easing } from 'react-native';

import { prefersReducedMotion } from '~/platform/reduced-motion/prefers-reduced-motion';
import { BAR_CHART_ELEMENT_HEIGHT } from '../shared/results-constants';

import { FALL_CURVE, FALL_MS, type BarFillProps } from './bar-fall';

const easing = Easing.bezier(...FALL_CURVE);

/**
 * The coloured part of a bar. Drops from the full height to its value, and moves when the value changes. Uses
 * a transform instead of a changing height, so that a hundred bars can move at once.
 */
export function BarFill({ fill, color }: BarFillProps) {
  const translateY = useGlide(BAR_CHART_ELEMENT_HEIGHT * (1 - fill), {
    from: 0,
    duration: prefersReducedMotion() ? 0 : FALL_MS,
    easing,
  });
  return (
    <Animated.View
      testID="bar-fill"
      style={{
        backgroundColor: color,
        borderRadius: DSBorderRadius[12],
        height: BAR_CHART_ELEMENT_HEIGHT,
        transform: [{ translateY }],
      }}
    />
  );
}
