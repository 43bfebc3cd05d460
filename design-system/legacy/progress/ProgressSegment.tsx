import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { useNativeDriver } from '../../motion/timings';
import { DSColors, type ColorRole } from '../tokens/colors';

const DURATION = 500;

interface Props {
  value: number;
  /** Its fill moves; the others change at once. */
  isLeading: boolean;
  backgroundColor: ColorRole;
  foregroundColor: ColorRole;
  borderRadius: number;
}

export function ProgressSegment({ value, isLeading, backgroundColor, foregroundColor, borderRadius }: Props) {
  const [filled] = useState(() => new Animated.Value(value));

  useEffect(() => {
    const motion = Animated.timing(filled, {
      toValue: value,
      duration: isLeading ? DURATION : 0,
      easing: Easing.out(Easing.exp),
      useNativeDriver,
    });
    motion.start();
    return () => motion.stop();
  }, [filled, value, isLeading]);

  return (
    <View style={[styles.segment, { backgroundColor: DSColors[backgroundColor], borderRadius }]}>
      <Animated.View
        style={[
          styles.fill,
          { backgroundColor: DSColors[foregroundColor], borderRadius, transform: [{ scaleX: filled }] },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  segment: { flex: 1, overflow: 'hidden' },
  // Stretching it from its start leaves the layout alone.
  fill: { height: '100%', transformOrigin: 'left' },
});
