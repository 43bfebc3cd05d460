import { DSBorderRadius, DSCardHeader, DSColors, DSGrid, DSLabel, DSProgressBar } from 'design-system';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import '~/translations/en/results-playback';
import { t } from '~/translations/i18n';
import { newDateWithArgs } from '~/utils/dates';
import { formatDateLocale } from '~/utils/format-dates';

import { displayAbundance, type BacteriaDisplayItem } from './bacteria-history';

interface Props {
  item: BacteriaDisplayItem;
  bacteriaType: 'good' | 'bad';
}

/** Shows a bacterium, and how much of it each test has found. */
export const BacteriaAbundanceListItem = memo(function BacteriaAbundanceListItem({
  item: { friendlyName, scientificName, newlyDiscovered, history },
  bacteriaType,
}: Props) {
  return (
    <View style={styles.card}>
      {newlyDiscovered ? (
        <View style={styles.label}>
          <DSLabel
            size="s"
            variant="secondary"
            text={t('results-playback.microbiome-report.bacteria-insights.your-bacteria.recently-discovered')}
          />
        </View>
      ) : null}
      <DSCardHeader title={friendlyName} body={scientificName} />
      <View style={styles.history}>
        {history.map((point, index) => {
          const typography = index === history.length - 1 ? 'p3Regular' : 'p3Light';
          return (
            <DSProgressBar
              key={index}
              leftPercentage={0}
              rightPercentage={point.abundance_normalised * 100}
              barColor={bacteriaType === 'good' ? 'scoresExcellent' : 'scoresPoor'}
              backgroundBarColor="surfaceSecondary"
              leftLabelText={formatDateLocale(newDateWithArgs(point.date), 'MMM, yyyy')}
              rightLabelText={displayAbundance(point)}
              leftLabelTypography={typography}
              rightLabelTypography={typography}
            />
          );
        })}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[8],
    gap: DSGrid[16],
    padding: DSGrid[16],
  },
  label: { position: 'absolute', right: DSGrid[8], top: DSGrid[8] },
  history: { gap: DSGrid[8] },
});
