import { AnimationCurveEaseInOut, useNativeDriver } from 'design-system/motion/timings';
import { useEffect, useState } from 'react';
import { Animated, PanResponder } from 'react-native';

import { isInScroller } from './is-in-scroller';

export const EXIT_MS = 375;

// The distances are in points, the speed is in points per millisecond.
const FIRST_MOVE = 10;
const FAR_ENOUGH = 100;
const FAST_ENOUGH = 0.5;

function createSwipeDown() {
  const distance = new Animated.Value(0);
  let onSwipe = () => {};

  // Moves the sheet back. This takes as long as the closing animation, so that a closing sheet never moves
  // up.
  const settle = () =>
    Animated.timing(distance, {
      toValue: 0,
      duration: EXIT_MS,
      easing: AnimationCurveEaseInOut,
      useNativeDriver,
    }).start();

  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponder: ({ nativeEvent }, { dx, dy }) =>
      dy > FIRST_MOVE && dy > 2 * Math.abs(dx) && !isInScroller(nativeEvent.target),
    onPanResponderMove: (_event, { dy }) => distance.setValue(Math.max(0, dy)),
    onPanResponderRelease: (_event, { dy, vy }) => {
      if (dy > FAR_ENOUGH || vy > FAST_ENOUGH) onSwipe();
      settle();
    },
    onPanResponderTerminate: settle,
  });

  const listen = (listener: () => void) => {
    onSwipe = listener;
  };
  return { distance, panHandlers, listen };
}

/** Lets a sheet follow the finger downwards. Calls `onSwipe` after a long or fast swipe. */
export function useSwipeDown(onSwipe: () => void) {
  const [swipe] = useState(createSwipeDown);
  useEffect(() => swipe.listen(onSwipe));
  return swipe;
}
