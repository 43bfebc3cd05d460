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
   * Last known sizes, in pixels. `above` is how far the list is scrolled down, `view` is the height of the
   * list, and `talk` is the height of its content.
   */
  const seen = useRef({ above: 0, view: 0, talk: 0, firstId, lastWrittenAt });
  const countBelow = () => Math.max(0, seen.current.talk - seen.current.view - seen.current.above);
  const keepBelow = (below: number) => {
    const y = Math.max(0, seen.current.talk - seen.current.view - below);
    seen.current.above = y;
    list.current?.scrollTo({ y, animated: false });
  };
  const tellOfEnd = () => {
    if (seen.current.talk && seen.current.view) onEndInView(countBelow() < FOLLOWING);
  };

  return {
    ref: list,
    scrollEventThrottle: 16,
    onScroll: ({ nativeEvent: { contentOffset, layoutMeasurement } }) => {
      // When the height of the view changes, browsers may scroll before `onLayout` runs. Ignores that,
      // because `onLayout` restores the place.
      if (Math.abs(layoutMeasurement.height - seen.current.view) > 1) return;
      seen.current.above = contentOffset.y;
      tellOfEnd();
    },
    onLayout: ({ nativeEvent: { layout } }) => {
      const below = countBelow();
      const isOpening = seen.current.view === 0;
      seen.current.view = layout.height;
      // A keyboard makes the view shorter. Keeps the lowest visible message in view.
      if (!isOpening) keepBelow(below);
      tellOfEnd();
    },
    onContentSizeChange: (_width, talk) => {
      const former = { ...seen.current, below: countBelow() };
      if (talk === former.talk) return;
      Object.assign(seen.current, { talk, firstId, lastWrittenAt });
      const isFollowing =
        former.talk === 0 ? opensAtEnd : former.below < FOLLOWING || lastWrittenAt > former.lastWrittenAt;
      if (isFollowing) keepBelow(0);
      // Earlier messages were added above. Keeps the member's place.
      else if (firstId !== former.firstId) keepBelow(former.below);
      tellOfEnd();
    },
  } satisfies ScrollViewProps & { ref: unknown };
}
