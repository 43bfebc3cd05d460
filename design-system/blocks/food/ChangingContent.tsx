import { useEffect, useState, type ReactNode } from 'react';
import { Animated } from 'react-native';

import { useNativeDriver } from '../../motion/timings';

const EXIT_MS = 150;
const DISTANCE = 8;

interface Props {
  /** Identifies the content. When it changes, the animation runs. */
  contentKey: string;
  children: ReactNode;
}

/**
 * Animates a change of its content: the old content moves up and fades out, then the new one moves down into
 * its place.
 */
export function ChangingContent({ contentKey, children }: Props) {
  const [presence] = useState(() => new Animated.Value(1));
  const [shown, setShown] = useState({ contentKey, children });
  const isLeaving = contentKey !== shown.contentKey;

  useEffect(() => {
    if (!isLeaving) {
      Animated.spring(presence, { toValue: 1, damping: 12, useNativeDriver }).start();
      return;
    }
    const exit = Animated.timing(presence, { toValue: 0, duration: EXIT_MS, useNativeDriver });
    exit.start(({ finished }) => {
      if (finished) setShown({ contentKey, children });
    });
    return () => exit.stop();
    // `contentKey` changes with the content. `children` is a new object in each render.
    // oxlint-disable-next-line react/exhaustive-deps
  }, [isLeaving, contentKey, presence]);

  const translateY = presence.interpolate({ inputRange: [0, 1], outputRange: [-DISTANCE, 0] });
  return (
    <Animated.View style={{ opacity: presence, transform: [{ translateY }] }}>
      {isLeaving ? shown.children : children}
    </Animated.View>
  );
}
