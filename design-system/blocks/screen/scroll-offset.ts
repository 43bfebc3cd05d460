import { useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

import { useNativeDriver } from '../../motion/timings';

/** How far a screen has been scrolled, in points. What follows it moves without a redraw. */
export type ScrollOffset = Animated.Value;

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

export interface ScrollHandler {
  (event: ScrollEvent): void;
  /** The offset that this handler keeps, if it keeps one. */
  scrollY?: ScrollOffset;
}

/** Goes to the `onScroll` of an animated scroll view or list. To any other a phone hands what it can't call. */
export function trackScroll(scrollY: ScrollOffset, listener?: ScrollHandler): ScrollHandler {
  const handler = Animated.event<NativeScrollEvent>([{ nativeEvent: { contentOffset: { y: scrollY } } }], {
    useNativeDriver,
    listener,
  });
  return Object.assign(handler, { scrollY });
}

/** For a screen whose top navigation, or whose own list, goes by the scroll offset. */
export function useStickyNavScrollHandler() {
  const [tracking] = useState(() => {
    const scrollY = new Animated.Value(0);
    return { scrollY, scrollHandler: trackScroll(scrollY) };
  });
  return tracking;
}
