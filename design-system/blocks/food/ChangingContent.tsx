import { useEffect, useState, type ReactNode } from 'react';
import { Animated } from 'react-native';

import { useNativeDriver } from '../../motion/timings';

const EXIT_MS = 150;
const DISTANCE = 8;

interface Props {
  /** Tells one content from the next. */
  contentKey: string;
  children: ReactNode;
}

/** When its content changes, the old one leaves upwards, and the new one comes down in its place. */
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
    // The key stands for the children.
    // oxlint-disable-next-line react/exhaustive-deps
  }, [isLeaving, contentKey, presence]);

  const translateY = presence.interpolate({ inputRange: [0, 1], outputRange: [-DISTANCE, 0] });
  return (
    <Animated.View style={{ opacity: presence, transform: [{ translateY }] }}>
      {isLeaving ? shown.children : children}
    </Animated.View>
  );
}
