import { DSBorderRadius, DSColors, Touchable } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { createCaptureTappedEvent } from '~/shared/photo-capture/capture-events';

/** Looks like the shutter button of a camera. */
export function SnapButton({ onPress }: { onPress: () => void }) {
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel="take photo"
      accessibilityHint="take photo"
      onPress={() => {
        freemiumAnalyticsService.track(createCaptureTappedEvent('camera_shutter'));
        onPress();
      }}
      style={({ pressed }) => [styles.ring, pressed && styles.pressed]}
    >
      <View style={styles.disc} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  disc: { backgroundColor: DSColors.surfacePrimary, borderRadius: DSBorderRadius.full, flex: 1 },
  pressed: { transform: [{ scale: 0.9 }] },
  ring: {
    borderColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius.full,
    borderWidth: 4,
    height: 60,
    padding: 3,
    width: 60,
  },
});
