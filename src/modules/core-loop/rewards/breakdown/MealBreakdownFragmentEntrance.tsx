import { Moving } from 'design-system';
import type { Motion } from 'design-system/motion/motion';
import { useMomentsPassed } from 'design-system/motion/use-moments-passed';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

const comeDown: Motion = {
  opacity: [0, { to: 1, lasts: 167 }],
  translateY: [
    -250,
    { to: 8, lasts: 167, curve: [0.11, 0.42, 0.24, 0.98] },
    { to: 0, lasts: 250, curve: [0.61, -0.2, 0.56, 0.99] },
  ],
};

interface Props {
  shouldTriggerAnimation?: boolean;
  /** Milliseconds. */
  delay?: number;
  children: ReactNode;
}

/** Mounts its content only when it comes into view, so that the animations inside start then. */
export function MealBreakdownFragmentEntrance({
  shouldTriggerAnimation = false,
  delay = 0,
  children,
}: Props) {
  const isInView = useMomentsPassed([delay], shouldTriggerAnimation) === 1;
  if (!isInView) return null;
  return (
    <Moving motion={comeDown} style={StyleSheet.absoluteFill}>
      {children}
    </Moving>
  );
}
