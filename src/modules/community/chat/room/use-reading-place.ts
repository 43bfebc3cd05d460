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
  const fromEnd = useRef(0);
  /** As it was last laid out. */
  const former = useRef({ view: 0, talk: 0, firstId, lastWrittenAt });
  const keepFromEnd = () => {
    const { talk, view } = former.current;
    list.current?.scrollTo({ y: talk - view - fromEnd.current, animated: false });
  };
  /** A talk that fits the screen is never scrolled. */
  const tellOfEnd = () => {
    const { talk, view } = former.current;
    if (talk && view) onEndInView(talk <= view || fromEnd.current < FOLLOWING);
  };

  return {
    ref: list,
    scrollEventThrottle: 16,
    onScroll: ({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
      fromEnd.current = contentSize.height - layoutMeasurement.height - contentOffset.y;
      tellOfEnd();
    },
    onLayout: ({ nativeEvent: { layout } }) => {
      const isOpening = former.current.view === 0;
      former.current.view = layout.height;
      // A keyboard takes its room from the end.
      if (!isOpening) keepFromEnd();
      tellOfEnd();
    },
    onContentSizeChange: (_width, talk) => {
      const { talk: formerTalk, firstId: formerFirstId, lastWrittenAt: formerWrittenAt } = former.current;
      if (talk === formerTalk) return;
      Object.assign(former.current, { talk, firstId, lastWrittenAt });
      const isFollowing =
        formerTalk === 0 ? opensAtEnd : fromEnd.current < FOLLOWING || lastWrittenAt > formerWrittenAt;
      if (isFollowing) list.current?.scrollToEnd({ animated: false });
      // Earlier messages have come in above.
      else if (firstId !== formerFirstId) keepFromEnd();
      else fromEnd.current += talk - formerTalk;
      tellOfEnd();
    },
  } satisfies ScrollViewProps & { ref: unknown };
}
