import { useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/**
 * Returns whether the content of a scroll view is too high to fit, and the props that measure it. Show a fade
 * only if it is: over a last button that is fully visible, a fade would look like a fault. `roomBelow` is the
 * empty space at the end of the content, in points.
 */
export function useOverflow(roomBelow = 0) {
  const [isCut, setIsCut] = useState(false);
  const heights = useRef({ shown: 0, content: 0 });
  const measure = (change: Partial<typeof heights.current>) => {
    const { shown, content } = Object.assign(heights.current, change);
    // Hidden screens have a height of 0, which is ignored.
    if (shown > 0) setIsCut(content - roomBelow > shown + 1);
  };
  return {
    isCut,
    scrollerProps: {
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => measure({ shown: nativeEvent.layout.height }),
      onContentSizeChange: (_width: number, content: number) => measure({ content }),
    },
  };
}
