import { Moving } from 'design-system';
import type { ReactNode } from 'react';

interface Props {
  /** Milliseconds. */
  delay: number;
  /** How far below its final position the headline starts. */
  translateY: number;
  children: ReactNode;
}

export const EnterHeadlineAnimation = ({ delay, translateY, children }: Props) => (
  <Moving
    delay={delay}
    motion={{
      opacity: [0, { to: 1, lasts: 250 }],
      translateY: [translateY, { to: 0, lasts: 450, curve: [0.15, 0, 0.15, 1] }],
    }}
  >
    {children}
  </Moving>
);
