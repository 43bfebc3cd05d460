import { DSGrid, DSRoundButton, DSRow } from 'design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

interface Neighbour {
  /** Read aloud. */
  label: string;
  /** Absent where there is none. */
  onPress?: () => void;
}

interface Props {
  earlier: Neighbour;
  later: Neighbour;
  buttonVariant: 'quaternary' | 'quinary';
  style?: StyleProp<ViewStyle>;
  /** Names the period in view. */
  children: ReactNode;
}

/** The day, week or month in view, between the ways to its neighbours. */
export const PeriodSlider = ({ earlier, later, buttonVariant, style, children }: Props) => (
  <DSRow style={[styles.row, style]}>
    <DSRoundButton
      variant={buttonVariant}
      size="m"
      iconName="ArrowLeftSmallCentreAligned"
      accessibilityLabel={earlier.label}
      isDisabled={!earlier.onPress}
      onPress={earlier.onPress}
    />
    <View style={styles.period} aria-live="polite">
      {children}
    </View>
    <DSRoundButton
      variant={buttonVariant}
      size="m"
      iconName="ArrowRightSmallCentreAligned"
      accessibilityLabel={later.label}
      isDisabled={!later.onPress}
      onPress={later.onPress}
    />
  </DSRow>
);

const styles = StyleSheet.create({
  period: { flexShrink: 1 },
  row: {
    alignItems: 'center',
    gap: DSGrid[8],
    justifyContent: 'space-between',
    paddingHorizontal: DSGrid[16],
  },
});
