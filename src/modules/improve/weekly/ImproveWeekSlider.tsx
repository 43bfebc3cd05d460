import { DSBorderRadius, DSColors, DSGrid, DSRoundButton, DSRow, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import '~/translations/en/improve';
import { t } from '~/translations/i18n';

import { getImproveDateLabel, type ReportWeek } from './report-weeks';

interface Props {
  week?: ReportWeek;
  isThisWeek: boolean;
  /** Absent on the first week. */
  onEarlier?: () => void;
  /** Absent on the last one. */
  onLater?: () => void;
}

/** Names the week in view, between the ways to its neighbours. */
export function ImproveWeekSlider({ week, isThisWeek, onEarlier, onLater }: Props) {
  const label = isThisWeek ? t('improve.report-date.this-week') : week && getImproveDateLabel(week);
  return (
    <DSRow style={styles.slider}>
      <DSRoundButton
        variant="quaternary"
        size="m"
        iconName="ArrowLeftSmallCentreAligned"
        accessibilityLabel={t('improve.report-date.earlier')}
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
        accessibilityLabel={t('improve.report-date.later')}
        isDisabled={!onLater}
        onPress={onLater}
      />
    </DSRow>
  );
}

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
