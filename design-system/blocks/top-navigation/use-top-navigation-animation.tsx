import { isValidElement, useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { DSRow } from '../../base/DSRow';
import type { ScrollOffset } from '../screen/scroll-offset';
import type { ItemState } from './types';

/** Points of scroll in which the default items fade out, and then the scrolled ones in. */
export const ANIMATION_START_POSITION = 25;

/** The cross-fade of one group: its states change places while its items can't be seen. */
export function useTopNavigationAnimation(
  scrollY: ScrollOffset | undefined,
  scrollYOffset = 0,
  scrolledState?: ItemState,
) {
  const [showScrolledState, setShowScrolledState] = useState(false);
  const offset = scrolledState && scrollY;
  const turningPoint = scrollYOffset + ANIMATION_START_POSITION;

  useEffect(() => {
    if (!offset) return;
    const listener = offset.addListener(({ value }) => setShowScrolledState(value > turningPoint));
    return () => offset.removeListener(listener);
  }, [offset, turningPoint]);

  const animatedStyle = offset && {
    opacity: offset.interpolate({
      inputRange: [scrollYOffset, turningPoint, turningPoint + ANIMATION_START_POSITION],
      outputRange: [1, 0, 1],
      extrapolate: 'clamp',
    }),
  };

  const renderNavigationItems = (state: ItemState | undefined, shouldFill = false) =>
    state?.items.map(({ item, animate = true, canShrink }, index) => {
      const Container = animate ? Animated.View : DSRow;
      return (
        <Container
          // One that joins later takes no press that began on its neighbour.
          key={(isValidElement(item) && item.key) || index}
          style={[shouldFill && styles.fill, canShrink && styles.shrinking, animate && animatedStyle]}
        >
          {item}
        </Container>
      );
    });

  return { showScrolledState, animatedStyle, renderNavigationItems };
}

const styles = StyleSheet.create({ fill: { flex: 1 }, shrinking: { flexShrink: 1 } });
