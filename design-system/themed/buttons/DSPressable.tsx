import { memo, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { withoutPressedLook } from '../../base/pressed-look';
import { Touchable, type TouchableProps } from '../../base/Touchable';
import { useNativeDriver } from '../../motion/timings';
import { useTheme, type DSTheme } from '../theme/DSThemeProvider';
import { millisecondsOf, type MotionDuration } from '../theme/duration';

export interface DSPressableProps extends TouchableProps {
  /** Scale while the component is pressed. Default: 0.95. */
  scale?: number;
  curveType?: keyof DSTheme['motion']['curve']['transform'];
  duration?: MotionDuration;
}

/** Shrinks while it is pressed. */
export const DSPressable = memo(function DSPressable({
  scale = 0.95,
  curveType = 'productive',
  duration = 'nimble',
  onPressIn,
  onPressOut,
  style,
  ...props
}: DSPressableProps) {
  const { motion } = useTheme();
  const [currentScale] = useState(() => new Animated.Value(1));
  const [x1, y1, x2, y2] = motion.curve.transform[curveType];
  const scaleTo = (toValue: number) =>
    Animated.timing(currentScale, {
      toValue,
      duration: millisecondsOf(duration, motion),
      easing: Easing.bezier(x1, y1, x2, y2),
      useNativeDriver,
    }).start();

  return (
    <Animated.View style={{ transform: [{ scale: currentScale }] }}>
      <Touchable
        {...props}
        style={withoutPressedLook(style)}
        onPressIn={(event) => {
          scaleTo(scale);
          onPressIn?.(event);
        }}
        onPressOut={(event) => {
          scaleTo(1);
          onPressOut?.(event);
        }}
      />
    </Animated.View>
  );
});
