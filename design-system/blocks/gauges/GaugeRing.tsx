import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { Circle, Svg } from 'react-native-svg';

import { ringOf, startAngleOf, type GaugeRingProps } from './ring-geometry';

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

/** Draws a ring. When `fill` changes, its filled part grows or shrinks with an animation. */
export function GaugeRing({ side, thickness, trackColor, color, fill, isClosed }: GaugeRingProps) {
  const { circle, track, length } = ringOf(side, thickness, isClosed);
  const [shownFill] = useState(() => new Animated.Value(fill));
  useEffect(() => {
    Animated.spring(shownFill, { toValue: fill, bounciness: 0, useNativeDriver: false }).start();
  }, [shownFill, fill]);

  return (
    <Svg width={side} height={side} style={{ transform: [{ rotate: `${startAngleOf(isClosed)}deg` }] }}>
      <Circle {...circle} stroke={trackColor} strokeDasharray={track} />
      {fill > 0 ? (
        <AnimatedCircle
          {...circle}
          stroke={color}
          strokeDasharray={[length, length]}
          strokeDashoffset={Animated.multiply(Animated.subtract(1, shownFill), length)}
        />
      ) : null}
    </Svg>
  );
}
