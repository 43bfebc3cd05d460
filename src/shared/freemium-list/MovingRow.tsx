import { DSGrid, Moving } from 'design-system';
import type { Motion } from 'design-system/motion/motion';
import { useState, type ReactNode } from 'react';
import Animated, { LinearTransition } from 'react-native-reanimated';

/** Milliseconds between the entrances of two rows. */
const ENTRANCE_STEP = 88;

interface Props {
  index: number;
  /**
   * When the list was first shown, as a timestamp in milliseconds. Rows that are added later appear without a
   * delay.
   */
  listShownAt: number;
  isSliding: boolean;
  children: ReactNode;
}

/** Fades a new row in. Slides the row when another one above it is added or removed. */
export function MovingRow({ index, listShownAt, isSliding, children }: Props) {
  const [delay] = useState(() => Math.max(0, listShownAt + (index + 1) * ENTRANCE_STEP - Date.now()));
  return (
    <Animated.View layout={isSliding ? slide : undefined}>
      <Moving motion={entrance} delay={delay}>
        {children}
      </Moving>
    </Animated.View>
  );
}

const slide = LinearTransition.duration(300);

const entrance: Motion = {
  opacity: [0, { to: 1, lasts: 300 }],
  translateY: [-DSGrid[24], { to: 0, lasts: 300 }],
};
