import { DSScreenColumn } from 'design-system';
import { matchesPageLength } from 'design-system/base/matches-page-length';
import { useFirstOffset } from 'design-system/base/use-first-offset';
import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { useWindowDimensions, type ScrollView, type ScrollViewProps } from 'react-native';

import { prefersReducedMotion } from '~/platform/reduced-motion/prefers-reduced-motion';

/**
 * For pages that lie side by side in a scroll view. `index` follows the scroll position, so it is also right
 * after a swipe.
 */
export function usePager(initialIndex: number) {
  const scroller = useRef<ScrollView>(null);
  const window = useWindowDimensions();
  const [width, setWidth] = useState(Math.min(window.width, DSScreenColumn.maxWidth));
  const [index, setIndex] = useState(initialIndex);
  const contentOffset = useFirstOffset(initialIndex * width);
  const turnTo = (page: number, animated = !prefersReducedMotion()) =>
    scroller.current?.scrollTo({ x: page * width, animated });

  const stay = useEffectEvent(() => turnTo(index, false));
  useLayoutEffect(() => stay(), [width]);

  const isHidden = useRef(true);
  useLayoutEffect(() => {
    isHidden.current = false;
    return () => {
      isHidden.current = true;
    };
  }, []);

  return {
    index,
    width,
    turnTo,
    /** Sets the page that a hidden pager shows when it becomes visible again. */
    setIndex,
    scroller,
    props: {
      horizontal: true,
      pagingEnabled: true,
      contentOffset,
      showsHorizontalScrollIndicator: false,
      scrollEventThrottle: 16,
      onLayout: ({ nativeEvent }) => setWidth(nativeEvent.layout.width || width),
      onScroll: ({ nativeEvent }) => {
        // A scroll view that is hidden while it moves reports position 0.
        if (isHidden.current || !matchesPageLength(nativeEvent.layoutMeasurement.width, width)) return;
        setIndex(Math.round(nativeEvent.contentOffset.x / width));
      },
    } satisfies ScrollViewProps,
  };
}
