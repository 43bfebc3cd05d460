import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, type EasingFunction } from 'react-native';

import { useNativeDriver } from './timings';

interface Glide {
  /** Where it begins, if not at its first aim. */
  from?: number;
  /** Milliseconds. */
  duration: number;
  /** Milliseconds before it sets off. */
  delay?: number;
  easing?: EasingFunction;
  /** Each time it has reached its aim, and not been given another on the way. */
  onArrival?: () => void;
}

/** An animated value that glides to its aim, and on from where it is whenever it has a new one. */
export function useGlide(aim: number, { from = aim, duration, delay, easing, onArrival }: Glide) {
  const [value] = useState(() => new Animated.Value(from));
  const arrive = useEffectEvent(() => onArrival?.());
  useEffect(() => {
    const motion = Animated.timing(value, { toValue: aim, duration, delay, easing, useNativeDriver });
    motion.start(({ finished }) => {
      if (finished) arrive();
    });
    return () => motion.stop();
  }, [value, aim, duration, delay, easing]);
  return value;
}
