import { Moving } from 'design-system';
import type { Motion } from 'design-system/motion/motion';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

const popUp: Motion = {
  opacity: [0, { to: 1, lasts: 150 }],
  scale: [0.6, { to: 1.03, lasts: 250, curve: [0.15, 0, 0.3, 1] }, { to: 1, lasts: 150 }],
  translateY: [40, { to: 0, lasts: 300, curve: [0.15, 0, 0.15, 1] }],
};

interface Props {
  /** Milliseconds. */
  delay?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export const CalloutCardEnter = ({ delay, style, children }: Props) => (
  <Moving motion={popUp} delay={delay} style={style}>
    {children}
  </Moving>
);
