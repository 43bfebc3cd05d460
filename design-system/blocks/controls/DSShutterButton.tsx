import { useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { useNativeDriver } from '../../motion/timings';
import { buttonSizesMap, type DSRoundButtonProps } from '../buttons/DSRoundButton';
import { colorPalette } from '../tokens/colors';
import { DSBorderRadius } from '../tokens/spacing';
import { touchSlopOf } from '../../base/touch-slop';
import { Touchable } from '../../base/Touchable';
import { pressShutter } from './shutter-press';

const RING_WIDTH = 4;
const GAP = 2;
const HELD_SCALE = 0.85;

interface Props {
  onPress: () => void;
  onPressIn?: () => void;
  size?: DSRoundButtonProps['size'];
}

export function DSShutterButton({ onPress, onPressIn, size = 'xxl' }: Props) {
  const [scale] = useState(() => new Animated.Value(1));
  const springTo = (toValue: number) => Animated.spring(scale, { toValue, useNativeDriver }).start();

  const side = buttonSizesMap[size].containerSize;
  const discSide = side - 2 * (RING_WIDTH + GAP);

  return (
    <Touchable
      {...pressShutter(onPress)}
      accessibilityLabel="Take photo"
      hitSlop={touchSlopOf(side) + RING_WIDTH}
      onPressIn={() => {
        springTo(HELD_SCALE);
        onPressIn?.();
      }}
      onPressOut={() => {
        springTo(1);
        onPress();
      }}
      style={[styles.ring, { height: side, width: side }]}
    >
      <Animated.View style={{ transform: [{ scale }] }}>
        <Animated.View style={[styles.disc, { height: discSide, width: discSide }]} />
      </Animated.View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  ring: {
    borderColor: colorPalette.core.lightNeutral[100],
    borderRadius: DSBorderRadius.full,
    borderWidth: RING_WIDTH,
  },
  disc: {
    backgroundColor: colorPalette.core.lightNeutral[100],
    borderRadius: DSBorderRadius.full,
    margin: GAP,
  },
});
