import { memo, useState } from 'react';
import { Animated } from 'react-native';

import { useNativeDriver } from '../../motion/timings';
import { ownLook } from '../../base/pressed-look';
import { Touchable, type TouchableProps } from '../../base/Touchable';

export interface DSPressableScaleProps extends TouchableProps {
  /** The size while pressed; 1 keeps it still. */
  scale?: number;
}

/** Gives way under the finger. */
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
        style={ownLook(style)}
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
