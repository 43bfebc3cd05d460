import { useNativeDriver } from 'design-system/motion/timings';
import { useGlide } from 'design-system/motion/use-glide';
import { useEffect, useMemo, useState, type ReactNode } from 'react';
import { Animated, PanResponder, StyleSheet, useWindowDimensions, type ViewStyle } from 'react-native';

import { prefersReducedMotion } from '~/platform/reduced-motion/prefers-reduced-motion';

/** How much further up each card lies than the one before it. */
export const LIFT = 18;
const SCALE_PER_STEP = 0.95;
const readDuration = () => (prefersReducedMotion() ? 0 : 250);

/** From here on a touch is a swipe, and no press. */
const SWIPE_BEGINS = 8;
/** A swipe that ends before it, and slowly, lets the card slip back. */
const SWIPE_COUNTS = { distance: 60, speed: 0.4 };

interface Props {
  /** How many cards lie before it. */
  depth: number;
  onViewed: () => void;
  /** Without it the card stays. Must be the same function at each drawing, or a swipe under way is lost. */
  onSwipedAway?: () => void;
  children: ReactNode;
}

/** One card of a deck: it moves up as those before it go, and away by finger or arrow key once it is the first. */
export function DeckCard({ depth, onViewed, onSwipedAway, children }: Props) {
  const { width } = useWindowDimensions();
  const place = useGlide(depth, { duration: readDuration() });
  const [sideways] = useState(() => new Animated.Value(0));
  // A mouse that lets go of the card would press what it began on.
  const [isSwiped, setIsSwiped] = useState(false);
  const isFront = depth === 0;

  useEffect(() => {
    if (isFront) onViewed();
  }, [isFront, onViewed]);

  const { panHandlers, browserProps } = useMemo(() => {
    const moveTo = (toValue: number) =>
      Animated.timing(sideways, { toValue, duration: readDuration(), useNativeDriver }).start();
    const swipeAway = (direction: number) => {
      moveTo(direction * width);
      onSwipedAway?.();
    };
    const swipeByKey = ({ key }: { key: string }) => {
      if (onSwipedAway && (key === 'ArrowLeft' || key === 'ArrowRight'))
        swipeAway(key === 'ArrowLeft' ? -1 : 1);
    };
    const responder = PanResponder.create({
      // Also of a card that stays: who drags it doesn't mean to press it.
      onMoveShouldSetPanResponderCapture: (_event, { dx, dy }) =>
        Math.abs(dx) > SWIPE_BEGINS && Math.abs(dx) > Math.abs(dy),
      onPanResponderGrant: () => setIsSwiped(true),
      onPanResponderMove: (_event, { dx }) => {
        if (onSwipedAway) sideways.setValue(dx);
      },
      onPanResponderTerminate: () => {
        setIsSwiped(false);
        moveTo(0);
      },
      onPanResponderRelease: (_event, { dx, vx }) => {
        setIsSwiped(false);
        const counts = Math.abs(dx) > SWIPE_COUNTS.distance || Math.abs(vx) > SWIPE_COUNTS.speed;
        if (counts && onSwipedAway) swipeAway(Math.sign(dx));
        else moveTo(0);
      },
    });
    return { panHandlers: responder.panHandlers, browserProps: { onKeyDown: swipeByKey } };
  }, [sideways, width, onSwipedAway]);

  return (
    <Animated.View
      {...panHandlers}
      {...browserProps}
      style={[
        styles.card,
        isSwiped && styles.swiped,
        {
          transform: [
            { translateX: sideways },
            { translateY: place.interpolate({ inputRange: [0, 1], outputRange: [0, -LIFT] }) },
            { scale: place.interpolate({ inputRange: [0, 1], outputRange: [1, SCALE_PER_STEP] }) },
          ],
        },
      ]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  // The browser would take the finger for itself otherwise.
  card: { flexGrow: 1, touchAction: 'pan-y', transformOrigin: 'top' } as ViewStyle,
  swiped: { pointerEvents: 'none' },
});
