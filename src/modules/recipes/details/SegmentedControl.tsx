import { DSBorderRadius, DSColors, DSGrid, DSText, Touchable } from 'design-system';
import { useNativeDriver } from 'design-system/motion/timings';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { prefersReducedMotion } from '~/platform/reduced-motion/prefers-reduced-motion';

interface Props {
  segmentTitles: readonly string[];
  currentIndex: number;
  onChange: (index: number) => void;
}

/** Switches between views of the same content. The parent component stores the selection. */
export function SegmentedControl({ segmentTitles, currentIndex, onChange }: Props) {
  const [segmentWidth, setSegmentWidth] = useState(0);
  // In segments, not in points, so that it stays correct if the width changes.
  const [position] = useState(() => new Animated.Value(currentIndex));
  useEffect(() => {
    if (prefersReducedMotion()) position.setValue(currentIndex);
    else Animated.spring(position, { ...spring, toValue: currentIndex }).start();
  }, [position, currentIndex]);

  return (
    <View
      accessibilityRole="tablist"
      onLayout={({ nativeEvent }) => setSegmentWidth(nativeEvent.layout.width / segmentTitles.length)}
      style={styles.track}
    >
      <Animated.View
        style={[
          styles.thumb,
          {
            transform: [{ translateX: Animated.multiply(position, segmentWidth) }],
            width: Math.max(0, segmentWidth - 2 * MARGIN),
          },
        ]}
      />
      {segmentTitles.map((title, index) => (
        <Touchable
          key={title}
          accessibilityRole="tab"
          aria-selected={index === currentIndex}
          hitSlop={{ bottom: DSGrid[6], top: DSGrid[6] }}
          onPress={() => onChange(index)}
          style={styles.segment}
        >
          <DSText typography={index === currentIndex ? 'p2Regular' : 'p2Light'} textAlign="center">
            {title}
          </DSText>
        </Touchable>
      ))}
    </View>
  );
}

const MARGIN = 2;
const spring = { damping: 20, mass: 1, stiffness: 150, useNativeDriver };

const styles = StyleSheet.create({
  segment: { flex: 1, justifyContent: 'center' },
  thumb: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[16],
    bottom: MARGIN,
    left: MARGIN,
    position: 'absolute',
    top: MARGIN,
  },
  track: {
    backgroundColor: DSColors.surfaceTertiary,
    borderRadius: DSBorderRadius[16],
    flexDirection: 'row',
    minHeight: DSGrid[32],
  },
});
