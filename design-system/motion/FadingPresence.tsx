import { useEffect, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { AnimationCurveEaseInOut, AnimationDurationOnMount, useNativeDriver } from './timings';

const distances = { up: -8, down: 8, none: 0 };

// Values of `progress` before, while and after the content is shown.
const TO_COME = 0;
const THERE = 1;
const GONE = 2;

interface Props {
  isShown: boolean;
  /** Direction in which the content moves, both while it fades in and while it fades out. */
  direction?: keyof typeof distances;
  /** Duration of each fade, in milliseconds. */
  duration?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Fades its content in and out. While fading out, it keeps the `children` that were last shown. */
export function FadingPresence({
  isShown,
  direction = 'none',
  duration = AnimationDurationOnMount,
  style,
  children,
}: Props) {
  const [isPresent, setIsPresent] = useState(isShown);
  if (isShown && !isPresent) setIsPresent(true);
  const [lastShown, setLastShown] = useState(children);
  if (isShown && children !== lastShown) setLastShown(children);

  const [progress] = useState(() => new Animated.Value(TO_COME));
  useEffect(() => {
    if (isShown) progress.setValue(TO_COME);
    const motion = Animated.timing(progress, {
      toValue: isShown ? THERE : GONE,
      duration,
      easing: AnimationCurveEaseInOut,
      useNativeDriver,
    });
    motion.start(({ finished }) => {
      if (finished && !isShown) setIsPresent(false);
    });
    return () => motion.stop();
  }, [isShown, duration, progress]);

  if (!isPresent) return null;

  const distance = distances[direction];
  const along = (outputRange: number[]) =>
    progress.interpolate({ inputRange: [TO_COME, THERE, GONE], outputRange });
  return (
    <Animated.View
      style={[
        style,
        // Takes up no space while it fades out.
        !isShown && styles.leaving,
        { opacity: along([0, 1, 0]), transform: [{ translateY: along([-distance, 0, distance]) }] },
      ]}
    >
      {lastShown}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ leaving: { pointerEvents: 'none', position: 'absolute' } });
