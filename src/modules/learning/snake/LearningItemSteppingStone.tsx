import { DSColors, DSGrid } from 'design-system';
import { useNativeDriver } from 'design-system/motion/timings';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

/** A dot between two lessons. It fills with colour once the lesson before it is completed. */
export function LearningItemSteppingStone({ isCompleted }: { isCompleted: boolean }) {
  const [scale] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.spring(scale, { toValue: isCompleted ? 1 : 0, useNativeDriver }).start();
  }, [scale, isCompleted]);
  return (
    <View style={styles.stone}>
      <Animated.View style={[styles.filling, { transform: [{ scale }] }]} />
    </View>
  );
}

const DIAMETER = 18;

const styles = StyleSheet.create({
  filling: {
    backgroundColor: DSColors.primaryBrandDefault,
    borderRadius: DIAMETER / 2,
    height: DIAMETER,
    width: DIAMETER,
  },
  stone: {
    backgroundColor: '#E4DFD9',
    borderRadius: DIAMETER / 2,
    height: DIAMETER,
    marginLeft: DSGrid[48],
    marginVertical: DSGrid[8],
    width: DIAMETER,
  },
});
