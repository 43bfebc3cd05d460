import { memo, useState } from 'react';
import { Animated } from 'react-native';

import { useNativeDriver } from '../../motion/timings';
import { withoutPressedLook } from '../../base/pressed-look';
import { Touchable, type TouchableProps } from '../../base/Touchable';

export interface DSPressableScaleProps extends TouchableProps {
  /** Scale while pressed. 1 turns the animation off. */
  scale?: number;
}

/** A control that shrinks while it is pressed. */
export const DSPressableScale = memo(function DSPressableScale({
  scale = 0.95,
  onPressIn,
  onPressOut,
  style,
  ...props
}: DSPressableScaleProps) {
  const [currentScale] = useState(() => new Animated.Value(1));
  const springTo = (toValue: number) => Animated.spring(currentScale, { toValue, useNativeDriver }).start();

  return (
    <Animated.View style={{ transform: [{ scale: currentScale }] }}>
      <Touchable
        accessibilityRole="button"
        {...props}
        style={withoutPressedLook(style)}
        onPressIn={(event) => {
          springTo(scale);
          onPressIn?.(event);
        }}
        onPressOut={(event) => {
          springTo(1);
          onPressOut?.(event);
        }}
      />
    </Animated.View>
  );
});
