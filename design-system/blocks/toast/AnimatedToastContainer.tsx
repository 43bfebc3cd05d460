import type { ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { travel } from '../../motion/travel';
import { DSGrid, DSScreenColumn } from '../tokens/spacing';

export const NOT_VISIBLE = 0;
export const VISIBLE = 1;

const TAB_BAR_HEIGHT = 55;
const WAY_IN = 24;

interface Props {
  /** From `NOT_VISIBLE` to `VISIBLE`. */
  animationState: Animated.Value;
  position: 'top' | 'bottom';
  isCurrentScreenTab: boolean;
  children: ReactNode;
}

/** Moves the toast in from the top or bottom. If there is a tab bar, the toast stays above it. */
export function AnimatedToastContainer({ animationState, position, isCurrentScreenTab, children }: Props) {
  const moveIn = (place: number, way: number) =>
    animationState.interpolate({
      inputRange: [NOT_VISIBLE, VISIBLE],
      outputRange: [place - travel(way), place],
    });
  const foot = isCurrentScreenTab ? TAB_BAR_HEIGHT : 0;
  const translateY = position === 'top' ? moveIn(36, WAY_IN) : moveIn(-24 - foot, -WAY_IN);

  return (
    <Animated.View
      style={[
        styles.container,
        position === 'top' ? styles.top : styles.bottom,
        { opacity: animationState, transform: [{ translateY }] },
      ]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  // Touches beside the card go through to the content below.
  container: {
    ...DSScreenColumn,
    left: 0,
    marginHorizontal: 'auto',
    padding: DSGrid[16],
    pointerEvents: 'box-none',
    position: 'absolute',
    right: 0,
  },
  top: { top: 0 },
  bottom: { bottom: 0 },
});
