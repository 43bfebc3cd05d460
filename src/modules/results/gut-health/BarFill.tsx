import { DSBorderRadius } from 'design-system';
import { useGlide } from 'design-system/motion/use-glide';
import { Animated, Easing } from 'react-native';

import { prefersReducedMotion } from '~/platform/reduced-motion/prefers-reduced-motion';
import { BAR_CHART_ELEMENT_HEIGHT } from '../shared/results-constants';

import { FALL_CURVE, FALL_MS, type BarFillProps } from './bar-fall';

const easing = Easing.bezier(...FALL_CURVE);

/** Falls from the full height to its own, and from there to the next. Moved, not resized, so that a hundred can. */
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
