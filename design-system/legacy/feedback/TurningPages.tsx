import { useEffect, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { AnimationCurveEaseInOut, AnimationDurationOnMount, useNativeDriver } from '../../motion/timings';

interface Props {
  first: ReactNode;
  second: ReactNode;
  /** Turns from the first page to the second, for good. */
  isTurned: boolean;
}

export function TurningPages({ first, second, isTurned }: Props) {
  const [turn] = useState(() => new Animated.Value(0));
  const [width, setWidth] = useState(0);
  const [isAtSecond, setIsAtSecond] = useState(false);

  useEffect(() => {
    if (!isTurned) return;
    Animated.timing(turn, {
      toValue: 1,
      duration: AnimationDurationOnMount,
      easing: AnimationCurveEaseInOut,
      useNativeDriver,
    }).start(() => setIsAtSecond(true));
  }, [turn, isTurned]);

  const translateX = Animated.multiply(turn, -width);
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.window}>
      <Animated.View style={[styles.pages, { transform: [{ translateX }] }]}>
        {/* A page out of sight is out of reach, too. */}
        <View style={styles.page}>{isAtSecond ? null : first}</View>
        <View style={styles.page}>{isTurned ? second : null}</View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  pages: { flexDirection: 'row' },
  page: { flexShrink: 0, width: '100%' },
});
