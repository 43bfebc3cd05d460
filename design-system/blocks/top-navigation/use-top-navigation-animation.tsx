import { isValidElement, useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { DSRow } from '../../base/DSRow';
import type { ScrollOffset } from '../screen/scroll-offset';
import type { ItemState } from './types';

/**
 * Scroll distance in points over which the default items fade out. The scrolled items fade in over the same
 * distance after that.
 */
export const ANIMATION_START_POSITION = 25;

/**
 * Replaces the items of one part of the bar when the member scrolls down. The old items fade out before the new
 * ones fade in.
 */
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
          // Without the key of the item, a press that began on one item could end on another that has taken
          // its place.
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
