import { useRef } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';

/** So near to the end, the member follows the talk. */
const FOLLOWING = 120;

/**
 * Keeps what the member reads in view: the end, while they follow the talk. Earlier messages come in above, and leave
 * the distance to the end as it is. All else that is new stands below, and moves nothing.
 */
export function useReadingPlace(firstId: string | undefined, opensAtEnd: boolean) {
  const list = useRef<ScrollView>(null);
  const fromEnd = useRef(0);
  /** As it was last laid out. */
  const former = useRef({ view: 0, talk: 0, firstId });
  const showEnd = () => list.current?.scrollToEnd({ animated: false });

  return {
    ref: list,
    scrollEventThrottle: 16,
    onScroll: ({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
      fromEnd.current = contentSize.height - layoutMeasurement.height - contentOffset.y;
    },
    onLayout: ({ nativeEvent: { layout } }) => {
      // A keyboard takes its room from the end.
      if (former.current.view > 0 && fromEnd.current < FOLLOWING) showEnd();
      former.current.view = layout.height;
    },
    onContentSizeChange: (_width, talk) => {
      const { view, talk: formerTalk, firstId: formerFirstId } = former.current;
      const follows = formerTalk === 0 ? opensAtEnd : fromEnd.current < FOLLOWING;
      if (follows) showEnd();
      else if (firstId !== formerFirstId)
        list.current?.scrollTo({ y: talk - view - fromEnd.current, animated: false });
      Object.assign(former.current, { talk, firstId });
    },
  } satisfies ScrollViewProps & { ref: unknown };
}
