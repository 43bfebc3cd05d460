import { useNativeDriver } from 'design-system/motion/timings';
import { useGlide } from 'design-system/motion/use-glide';
import { useEffect, useMemo, useState, type ReactNode } from 'react';
import { Animated, PanResponder, StyleSheet, useWindowDimensions, type ViewStyle } from 'react-native';

import { prefersReducedMotion } from '~/platform/reduced-motion/prefers-reduced-motion';

/** How far each card is moved up compared with the one in front of it. */
export const OFFSET_PER_CARD = 18;
const SCALE_PER_STEP = 0.95;
const readDuration = () => (prefersReducedMotion() ? 0 : 250);

/** A touch that moves further than this is a swipe, not a press. */
const SWIPE_BEGINS = 8;
/** A swipe must be longer or faster than this. Otherwise, the card moves back. */
const DISMISS_THRESHOLD = { distance: 60, speed: 0.4 };

interface Props {
  /** Number of cards in front of this one. */
  depth: number;
  onViewed: () => void;
  /**
   * Called when the member swipes the card away. If missing, the card can't be removed. Pass the same
   * function on each render: a new one interrupts a swipe in progress.
   */
  onSwipedAway?: () => void;
  children: ReactNode;
}

/**
 * A card of the deck. It moves forward when those in front of it are removed. The front card can be swiped
 * away, or removed with the arrow keys.
 */
export function DeckCard({ depth, onViewed, onSwipedAway, children }: Props) {
  const { width } = useWindowDimensions();
  const place = useGlide(depth, { duration: readDuration() });
  const [sideways] = useState(() => new Animated.Value(0));
  // While this is true, the card ignores presses. Otherwise, releasing the mouse after a swipe would press a
  // button.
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
      // Also applies to cards that can't be removed: dragging them mustn't press their button.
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
        const counts = Math.abs(dx) > DISMISS_THRESHOLD.distance || Math.abs(vx) > DISMISS_THRESHOLD.speed;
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
            { translateY: place.interpolate({ inputRange: [0, 1], outputRange: [0, -OFFSET_PER_CARD] }) },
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
  // Without `touchAction`, the browser would handle sideways swipes itself.
  card: { flexGrow: 1, touchAction: 'pan-y', transformOrigin: 'top' } as ViewStyle,
  swiped: { pointerEvents: 'none' },
});
