import { DSGrid, DSText, Touchable } from 'design-system';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

const MAX_FONT_SCALE = 1.2;

interface Props {
  leading: ReactNode;
  value?: number;
  onPress?: () => void;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

/** A number in the header of the home screen. A tap opens its details. */
export function HomeScreenChip({ leading, value, onPress, accessibilityLabel, accessibilityHint }: Props) {
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      disabled={!onPress}
      hitSlop={TOUCH_SLOP}
      onPress={onPress}
      style={({ pressed }) => [styles.chip, pressed && styles.pressed]}
    >
      {leading}
      {value === undefined ? null : <ChipText>{value}</ChipText>}
    </Touchable>
  );
}

export const ChipText = ({ children }: { children: ReactNode }) => (
  <DSText
    typography="p2Regular"
    color="secondaryBrandDefault"
    numberOfLines={1}
    maxFontSizeMultiplier={MAX_FONT_SCALE}
  >
    {children}
  </DSText>
);

// Sideways, this is half of the gap between two chips, so that their touch areas don't overlap.
const TOUCH_SLOP = { top: 2, bottom: 2, left: 6, right: 6 };

const styles = StyleSheet.create({
  chip: { alignItems: 'center', flexDirection: 'row', gap: DSGrid[4], minHeight: DSGrid[40] },
  pressed: { opacity: 0.6 },
});
