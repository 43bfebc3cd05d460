import { DSGrid, DSRoundButton, DSRow } from 'design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

interface Neighbour {
  /** For screen readers. */
  label: string;
  /** Missing if there is no such period. */
  onPress?: () => void;
}

interface Props {
  earlier: Neighbour;
  later: Neighbour;
  buttonVariant: 'quaternary' | 'quinary';
  style?: StyleProp<ViewStyle>;
  /** Name of the current period. */
  children: ReactNode;
}

/** Shows the current day, week or month between buttons for the previous and the next one. */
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
