import { useState, type ReactNode } from 'react';
import Animated, { LinearTransition } from 'react-native-reanimated';

import { prefersReducedMotion } from '~/platform/reduced-motion/prefers-reduced-motion';

/** Milliseconds between the entrances of two rows. */
const ENTRANCE_STEP = 88;

interface Props {
  index: number;
  /** When the list was first shown: a row that comes later than its turn enters at once. */
  listShownAt: number;
  children: ReactNode;
}

/** Fades in and down into its place, and slides to a new one when a row above it comes or goes. */
export function MovingRow({ index, listShownAt, children }: Props) {
  const [entrance] = useState(() =>
    prefersReducedMotion()
      ? undefined
      : {
          animationName: { from: { opacity: 0, transform: [{ translateY: -25 }] } },
          animationDuration: 300,
          animationDelay: Math.max(0, listShownAt + (index + 1) * ENTRANCE_STEP - Date.now()),
          animationFillMode: 'backwards' as const,
        },
  );
  return (
    <Animated.View layout={slide} style={entrance}>
      {children}
    </Animated.View>
  );
}

const slide = LinearTransition.duration(300);
