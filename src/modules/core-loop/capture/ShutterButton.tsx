import { DSBorderRadius, DSColors, Touchable } from 'design-system';
import { pressShutter } from 'design-system/blocks/controls/shutter-press';
import { useNativeDriver } from 'design-system/motion/timings';
import { useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';

import { triggerMediumHaptic } from '~/platform/haptics';
import '~/translations/en/photo-capture';
import { t } from '~/translations/i18n';

const HELD_SCALE = 0.85;
/** The button jumps to this size when it is touched, because the animation starts one frame later. */
const TOUCHED_SCALE = 0.95;

export function ShutterButton({ onPressShutter }: { onPressShutter: () => void }) {
  const [scale] = useState(() => new Animated.Value(1));
  const scaleTo = (toValue: number) =>
    Animated.timing(scale, {
      toValue,
      duration: 100,
      easing: Easing.out(Easing.quad),
      useNativeDriver,
    }).start();

  return (
    <Touchable
      {...pressShutter(onPressShutter)}
      accessibilityLabel={t('capture-screen.shutter-button.accessibility-label')}
      testID="shutter-button"
      onPressIn={() => {
        scale.setValue(TOUCHED_SCALE);
        scaleTo(HELD_SCALE);
        triggerMediumHaptic();
      }}
      onPressOut={() => {
        scaleTo(1);
        onPressShutter();
      }}
      style={styles.ring}
    >
      <Animated.View style={[styles.disc, { transform: [{ scale }] }]} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  ring: {
    alignItems: 'center',
    borderColor: DSColors.borderPrimary,
    borderRadius: DSBorderRadius.full,
    borderWidth: 4,
    // The shadow keeps the white ring visible above a white plate.
    boxShadow: '0 0 12px #0000004D',
    height: 64,
    justifyContent: 'center',
    width: 64,
  },
  disc: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius.full,
    height: 48,
    width: 48,
  },
});
