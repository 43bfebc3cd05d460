import { useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { AnimationCurveEaseInOut, AnimationDurationOnMount } from '../../motion/timings';
import { useGlide } from '../../motion/use-glide';

interface Props {
  first: ReactNode;
  second: ReactNode;
  /** Set this to true to slide to the second page. There is no way back to the first. */
  isTurned: boolean;
}

export function TurningPages({ first, second, isTurned }: Props) {
  const [width, setWidth] = useState(0);
  const [isAtSecond, setIsAtSecond] = useState(false);

  const turn = useGlide(isTurned ? 1 : 0, {
    from: 0,
    duration: AnimationDurationOnMount,
    easing: AnimationCurveEaseInOut,
    onArrival: () => isTurned && setIsAtSecond(true),
  });

  const translateX = Animated.multiply(turn, -width);
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.window}>
      <Animated.View style={[styles.pages, { transform: [{ translateX }] }]}>
        {/* Pages that aren't visible are removed, so that keyboards and screen readers can't reach them. */}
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
