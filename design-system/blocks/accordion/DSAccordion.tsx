import { useEffect, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { prefersReducedMotion } from '~/platform/reduced-motion/prefers-reduced-motion';

import { AnimationCurveEaseInOut } from '../../motion/timings';

interface Props {
  isExpanded: boolean;
  /** The `testID` of the accordion. */
  viewKey?: string;
  /** Duration of opening or closing, in milliseconds. */
  duration?: number;
  children?: ReactNode;
}

/**
 * Opens and closes its content with an animation. The content is only rendered while some of it is visible.
 */
export function DSAccordion({ isExpanded, viewKey, duration = 300, children }: Props) {
  const [openness] = useState(() => new Animated.Value(isExpanded ? 1 : 0));
  const [contentHeight, setContentHeight] = useState(0);
  const [restsExpanded, setRestsExpanded] = useState(isExpanded);
  const [isMoving, setIsMoving] = useState(false);
  if (isExpanded !== restsExpanded && !isMoving) setIsMoving(true);

  useEffect(() => {
    if (!isMoving) return;
    const motion = Animated.timing(openness, {
      toValue: isExpanded ? 1 : 0,
      duration: prefersReducedMotion() ? 0 : duration,
      easing: AnimationCurveEaseInOut,
      // The native driver can't animate heights.
      useNativeDriver: false,
    });
    motion.start(({ finished }) => {
      if (!finished) return;
      setRestsExpanded(isExpanded);
      setIsMoving(false);
    });
    return () => motion.stop();
  }, [openness, isMoving, isExpanded, duration]);

  if (!isMoving && !restsExpanded) return null;

  const height = Animated.multiply(openness, contentHeight);
  return (
    <Animated.View testID={viewKey} style={isMoving && [styles.moving, { height }]}>
      <View
        onLayout={(event) => setContentHeight(event.nativeEvent.layout.height)}
        style={isMoving && styles.contentInMotion}
      >
        {children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  moving: { overflow: 'hidden' },
  contentInMotion: { left: 0, position: 'absolute', right: 0, top: 0 },
});
