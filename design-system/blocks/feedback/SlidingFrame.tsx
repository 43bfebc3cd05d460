import { useState, type ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { AnimationCurveEaseInOut } from '../../motion/timings';
import { useGlide } from '../../motion/use-glide';
import { DSColors } from '../tokens/colors';

const DURATION = 200;
/** In milliseconds. Gives the member time to read the thanks. */
const DELAY_BEFORE_LEAVING = 1000;
const SHORTEST_WAY = 100;

interface Props {
  isVisible: boolean;
  children: ReactNode;
}

/** Slides up from the bottom of its parent, and down again. */
export function SlidingFrame({ isVisible, children }: Props) {
  const [isPresent, setIsPresent] = useState(false);
  if (isVisible && !isPresent) setIsPresent(true);
  const [way, setWay] = useState(SHORTEST_WAY);

  const visibility = useGlide(isVisible ? 1 : 0, {
    from: 0,
    delay: isVisible ? 0 : DELAY_BEFORE_LEAVING,
    duration: DURATION,
    easing: AnimationCurveEaseInOut,
    onArrival: () => !isVisible && setIsPresent(false),
  });

  if (!isPresent) return null;

  const translateY = visibility.interpolate({ inputRange: [0, 1], outputRange: [way, 0] });
  return (
    <Animated.View
      onLayout={({ nativeEvent }) => setWay(Math.max(SHORTEST_WAY, nativeEvent.layout.height))}
      style={[styles.frame, { transform: [{ translateY }] }]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  frame: {
    backgroundColor: DSColors.surfacePrimary,
    bottom: 0,
    elevation: 4,
    position: 'absolute',
    shadowColor: DSColors.surfaceInverse,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.1,
    shadowRadius: 30,
    width: '100%',
  },
});
