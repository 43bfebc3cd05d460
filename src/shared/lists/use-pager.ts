import { DSScreenColumn } from 'design-system';
import { standsAmongPages } from 'design-system/base/stands-among-pages';
import { useFirstOffset } from 'design-system/base/use-first-offset';
import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { useWindowDimensions, type ScrollView, type ScrollViewProps } from 'react-native';

import { prefersReducedMotion } from '~/platform/reduced-motion/prefers-reduced-motion';

/** Pages beside each other; the one in view is the one that the scroller shows, however it came there. */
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
    /** Where a hidden pager is to stand when it shows again. */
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
        // Hidden on its way, a scroller says that it is at its start.
        if (isHidden.current || !standsAmongPages(nativeEvent.layoutMeasurement.width, width)) return;
        setIndex(Math.round(nativeEvent.contentOffset.x / width));
      },
    } satisfies ScrollViewProps,
  };
}
