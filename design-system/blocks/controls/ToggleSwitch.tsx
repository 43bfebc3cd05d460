import { useCallback, useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { DSColors, type ColorRole } from '../tokens/colors';
import { DSBorderRadius } from '../tokens/spacing';
import { touchSlopOf } from '../../base/touch-slop';
import { Touchable } from '../../base/Touchable';

const WIDTH = 50;
const HEIGHT = 28;
const THUMB = 24;
const PADDING = 2;
const DURATION_MS = 200;

interface Props {
  isActive?: boolean;
  /** Called with the new state. The parent must pass it back as `isActive`. */
  onToggle: (isActive: boolean) => void;
  activeColor?: ColorRole;
  inactiveColor?: ColorRole;
  thumbColor?: ColorRole;
  testID?: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

export function ToggleSwitch({
  isActive = false,
  onToggle,
  activeColor = 'surfaceBrandPrimary',
  inactiveColor = 'surfaceQuaternary',
  thumbColor = 'surfacePrimary',
  ...touchableProps
}: Props) {
  // From 0 (off) to 1 (on).
  const [progress] = useState(() => new Animated.Value(isActive ? 1 : 0));
  const moveTo = useCallback(
    (isOn: boolean) =>
      Animated.timing(progress, {
        toValue: isOn ? 1 : 0,
        duration: DURATION_MS,
        useNativeDriver: false, // The native driver can't animate colours.
      }).start(),
    [progress],
  );
  useEffect(() => moveTo(isActive), [moveTo, isActive]);

  const toggle = () =>
    // While the thumb is moving, the switch counts as on, so a tap turns it off.
    progress.stopAnimation((reached) => {
      const isOn = reached === 0;
      moveTo(isOn);
      onToggle(isOn);
    });

  const backgroundColor = progress.interpolate({
    inputRange: [0, 1],
    outputRange: [DSColors[inactiveColor], DSColors[activeColor]],
  });
  const translateX = progress.interpolate({
    inputRange: [0, 1],
    outputRange: [PADDING, WIDTH - THUMB - PADDING],
    extrapolate: 'clamp',
  });
  return (
    <Touchable
      {...touchableProps}
      accessibilityRole="switch"
      aria-checked={isActive}
      hitSlop={touchSlopOf(HEIGHT)}
      onPress={toggle}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <Animated.View style={[styles.track, { backgroundColor }]}>
        <Animated.View
          style={[styles.thumb, { backgroundColor: DSColors[thumbColor], transform: [{ translateX }] }]}
        />
      </Animated.View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.8 },
  thumb: { borderRadius: DSBorderRadius.full, height: THUMB, width: THUMB },
  track: {
    borderRadius: DSBorderRadius.full,
    height: HEIGHT,
    justifyContent: 'center',
    width: WIDTH,
  },
});
