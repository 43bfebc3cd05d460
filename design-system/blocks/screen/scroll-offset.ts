import { useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

import { useNativeDriver } from '../../motion/timings';

/** How far a screen is scrolled, in points. Styles can follow this animated value without a re-render. */
export type ScrollOffset = Animated.Value;

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

export interface ScrollHandler {
  (event: ScrollEvent): void;
  /** Scroll offset that this handler updates. Missing if it doesn't track the offset. */
  scrollY?: ScrollOffset;
}

/**
 * Returns an `onScroll` handler that updates `scrollY`. Only use it for animated scroll views and lists: on
 * phones, others can't call it.
 */
export function trackScroll(scrollY: ScrollOffset, listener?: ScrollHandler): ScrollHandler {
  const handler = Animated.event<NativeScrollEvent>([{ nativeEvent: { contentOffset: { y: scrollY } } }], {
    useNativeDriver,
    listener,
  });
  return Object.assign(handler, { scrollY });
}

/**
 * Returns a scroll offset and the `onScroll` handler that updates it. For screens whose top navigation
 * changes when the member scrolls.
 */
export function useStickyNavScrollHandler() {
  const [tracking] = useState(() => {
    const scrollY = new Animated.Value(0);
    return { scrollY, scrollHandler: trackScroll(scrollY) };
  });
  return tracking;
}
