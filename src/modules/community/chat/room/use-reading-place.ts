import { useRef } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';

/** In pixels. If the member is this close to the end, the list scrolls along with new messages. */
const FOLLOWING = 24;

interface Talk {
  firstId?: string;
  /** When the member wrote their newest unsent message. */
  lastWrittenAt?: string;
  opensAtEnd: boolean;
  onEndInView: (isInView: boolean) => void;
}

/**
 * Keeps the member's place in the list when messages are added. If they are at the end or have just written a
 * message, scrolls to the end instead.
 */
export function useReadingPlace({ firstId, lastWrittenAt = '', opensAtEnd, onEndInView }: Talk) {
  const list = useRef<ScrollView>(null);
  /**
   * Last known sizes, in pixels. `viewHeight` is the height of the list, and
   * `contentHeight` that of its content.
   */
  const seen = useRef({ scrollOffset: 0, viewHeight: 0, contentHeight: 0, firstId, lastWrittenAt });
  const countBelow = () =>
    Math.max(0, seen.current.contentHeight - seen.current.viewHeight - seen.current.scrollOffset);
  const keepBelow = (below: number) => {
    const y = Math.max(0, seen.current.contentHeight - seen.current.viewHeight - below);
    seen.current.scrollOffset = y;
    list.current?.scrollTo({ y, animated: false });
  };
  const tellOfEnd = () => {
    if (seen.current.contentHeight && seen.current.viewHeight) onEndInView(countBelow() < FOLLOWING);
  };

  return {
    ref: list,
    scrollEventThrottle: 16,
    onScroll: ({ nativeEvent: { contentOffset, layoutMeasurement } }) => {
      // When the height of the view changes, browsers may scroll before `onLayout` runs. Ignores that,
      // because `onLayout` restores the place.
      if (Math.abs(layoutMeasurement.height - seen.current.viewHeight) > 1) return;
      seen.current.scrollOffset = contentOffset.y;
      tellOfEnd();
    },
    onLayout: ({ nativeEvent: { layout } }) => {
      const below = countBelow();
      const isOpening = seen.current.viewHeight === 0;
      seen.current.viewHeight = layout.height;
      // A keyboard makes the view shorter. Keeps the lowest visible message in view.
      if (!isOpening) keepBelow(below);
      tellOfEnd();
    },
    onContentSizeChange: (_width, contentHeight) => {
      const former = { ...seen.current, below: countBelow() };
      if (contentHeight === former.contentHeight) return;
      Object.assign(seen.current, { contentHeight, firstId, lastWrittenAt });
      const isFollowing =
        former.contentHeight === 0
          ? opensAtEnd
          : former.below < FOLLOWING || lastWrittenAt > former.lastWrittenAt;
      if (isFollowing) keepBelow(0);
      // Earlier messages were added above. Keeps the member's place.
      else if (firstId !== former.firstId) keepBelow(former.below);
      tellOfEnd();
    },
  } satisfies ScrollViewProps & { ref: unknown };
}
