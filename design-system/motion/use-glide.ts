import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, type EasingFunction } from 'react-native';

import { useNativeDriver } from './timings';

interface Glide {
  /** The initial value. Default: the first `aim`. */
  from?: number;
  /** Milliseconds. */
  duration: number;
  /** Milliseconds before the value starts to change. */
  delay?: number;
  easing?: EasingFunction;
  /** Called whenever the value reaches `aim`, but not if `aim` changes on the way. */
  onArrival?: () => void;
}

/** Returns an animated value that moves to `aim`. If `aim` changes, it continues from where it is. */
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
