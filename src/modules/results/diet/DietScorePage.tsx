import { DSGrid, DSSemiCircularScore, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { calculateFeedbackType } from '~/domain/scores/feedback-type';
import '~/translations/en/companion';
import '~/translations/en/results-playback';
import { t } from '~/translations/i18n';
import { getRoundedScore } from '~/utils/quantities';

import { useDietAssessmentScore } from '../shared/use-diet-assessment-score';

const titles = {
  none: undefined,
  bad: 'results-playback.da-playback.diet-score.title-low',
  poor: 'results-playback.da-playback.diet-score.title-low',
  good: 'results-playback.da-playback.diet-score.title-mid',
  excellent: 'results-playback.da-playback.diet-score.title-high',
} as const;

export function DietScorePage() {
  const score = useDietAssessmentScore();
  const title = titles[calculateFeedbackType(score)];
  return (
    <View style={styles.page}>
      <View style={styles.score}>
        <DSSemiCircularScore score={getRoundedScore(score)} label={t('companion.day-score.score-label')} />
      </View>
      <DSText typography="p3Regular" textAlign="center">
        {t('results-playback.da-playback.diet-score.intro')}
      </DSText>
      {title ? (
        <DSText typography="lotaH5Regular" textAlign="center" accessibilityRole="header">
          {t(title)}
        </DSText>
      ) : null}
      <DSText typography="p2Light" textAlign="center">
        {t('results-playback.da-playback.diet-score.body')}
      </DSText>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: DSGrid[12], justifyContent: 'center' },
  score: { alignItems: 'center', marginBottom: DSGrid[20] },
});
