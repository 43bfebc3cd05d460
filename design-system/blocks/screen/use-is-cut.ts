import { useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/**
 * Whether what scrolls goes on below its foot, for a fade that says so: on a last button that shows whole, it would look
 * like a fault. `roomBelow` is what the content keeps free at its end.
 */
export function useIsCut(roomBelow = 0) {
  const [isCut, setIsCut] = useState(false);
  const heights = useRef({ shown: 0, content: 0 });
  const measure = (change: Partial<typeof heights.current>) => {
    const { shown, content } = Object.assign(heights.current, change);
    // A screen that lies under others has no size.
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
