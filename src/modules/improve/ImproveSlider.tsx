import { DSBorderRadius, DSColors, DSGrid, DSRoundButton, DSRow, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import '~/translations/en/improve';
import { t } from '~/translations/i18n';

export interface ImproveSliderProps {
  /** Names the period in view. */
  label?: string;
  unit: 'week' | 'month';
  /** Absent on the first one. */
  onEarlier?: () => void;
  /** Absent on the last one. */
  onLater?: () => void;
}

/** The period in view, between the ways to its neighbours. */
export const ImproveSlider = ({ label, unit, onEarlier, onLater }: ImproveSliderProps) => (
  <DSRow style={styles.slider}>
    <DSRoundButton
      variant="quaternary"
      size="m"
      iconName="ArrowLeftSmallCentreAligned"
      accessibilityLabel={t(`improve.report-date.earlier-${unit}`)}
      isDisabled={!onEarlier}
      onPress={onEarlier}
    />
    <View style={styles.label} aria-live="polite">
      <DSText typography="p2Regular" textAlign="center">
        {label}
      </DSText>
    </View>
    <DSRoundButton
      variant="quaternary"
      size="m"
      iconName="ArrowRightSmallCentreAligned"
      accessibilityLabel={t(`improve.report-date.later-${unit}`)}
      isDisabled={!onLater}
      onPress={onLater}
    />
  </DSRow>
);

const styles = StyleSheet.create({
  slider: {
    alignItems: 'center',
    backgroundColor: DSColors.surfacePrimary,
    justifyContent: 'space-between',
    paddingHorizontal: DSGrid[16],
  },
  label: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius.full,
    paddingHorizontal: DSGrid[16],
    paddingVertical: DSGrid[4],
  },
});
