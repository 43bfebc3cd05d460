import { useRef } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';

/** So near to the end, the member follows the talk. */
const FOLLOWING = 24;

interface Talk {
  firstId?: string;
  /** By the member, and not sent yet. */
  lastWrittenAt?: string;
  opensAtEnd: boolean;
  onEndInView: (isInView: boolean) => void;
}

/**
 * Keeps what the member reads in view: what is new stands below it and moves nothing, unless they follow the talk. Then
 * they stay at its end, to which they also come when they write.
 */
export function useReadingPlace({ firstId, lastWrittenAt = '', opensAtEnd, onEndInView }: Talk) {
  const list = useRef<ScrollView>(null);
  /** As last seen. `above` is how much of the talk lies above the view: a talk that fits is never scrolled, and at 0. */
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
      // Where the view's height changes, browsers may scroll before `onLayout` hears of it, which keeps the place.
      if (Math.abs(layoutMeasurement.height - seen.current.view) > 1) return;
      seen.current.above = contentOffset.y;
      tellOfEnd();
    },
    onLayout: ({ nativeEvent: { layout } }) => {
      const below = countBelow();
      const isOpening = seen.current.view === 0;
      seen.current.view = layout.height;
      // A keyboard takes its room from the end.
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
      // Earlier messages have come in above.
      else if (firstId !== former.firstId) keepBelow(former.below);
      tellOfEnd();
    },
  } satisfies ScrollViewProps & { ref: unknown };
}
