import {
  DSBorderRadius,
  DSCardHeader,
  DSColors,
  DSGrid,
  DSHorizontalScaleChart,
  DSTextBlock,
} from 'design-system';
import { StyleSheet, View } from 'react-native';

import { calculateFeedbackType } from '~/domain/scores/feedback-type';
import '~/translations/en/results-score-cards';
import { t } from '~/translations/i18n';

import { scoreBands } from '../shared/score-bands';

/** Shows the gut score of members with a single gut test. */
export function MicrobiomeScoreCard({ score }: { score: number }) {
  const feedback = calculateFeedbackType(score);
  const band = feedback === 'none' ? 'bad' : feedback;
  return (
    <View style={styles.card}>
      <DSCardHeader
        subtitle={t('microbiome-score-card.card-header')}
        title={t(`microbiome-score-card.header-${band}`)}
      />
      <DSHorizontalScaleChart
        bands={scoreBands('microbiome-score-card')}
        value={score}
        label={String(score)}
      />
      <DSTextBlock
        size="S"
        title={t('microbiome-score-card.what-does-this-mean')}
        body={t(`microbiome-score-card.text-body-${band === 'poor' ? 'bad' : band}`)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[8],
    gap: DSGrid[16],
    padding: DSGrid[16],
    paddingBottom: DSGrid[24],
  },
});
