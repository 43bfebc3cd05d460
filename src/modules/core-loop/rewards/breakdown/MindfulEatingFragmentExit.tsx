import { Moving } from 'design-system';
import { useMomentsPassed } from 'design-system/motion/use-moments-passed';
import { useWhenTrue } from 'design-system/motion/use-when-true';
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';

const FALL_MS = 350;

interface Props {
  /** The exit starts when this turns true. */
  shouldTriggerAnimation: boolean;
  /** Milliseconds. */
  delay: number;
  onComplete: () => void;
  children: ReactNode;
}

/** Lets its content fall out of the screen. */
export function MindfulEatingFragmentExit({ shouldTriggerAnimation, delay, onComplete, children }: Props) {
  const { height } = useWindowDimensions();
  const isGone = useMomentsPassed([delay + FALL_MS], shouldTriggerAnimation) === 1;
  useWhenTrue(isGone, onComplete);
  return (
    <Moving
      motion={{ translateY: [0, { to: height, lasts: FALL_MS, curve: [0.5, 0, 0.9, 0.6] }] }}
      delay={delay}
      isStarted={shouldTriggerAnimation}
      style={StyleSheet.absoluteFill}
    >
      {children}
    </Moving>
  );
}
