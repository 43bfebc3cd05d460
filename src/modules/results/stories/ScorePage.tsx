import {
  DSBorderRadius,
  DSColors,
  DSDivider,
  DSGrid,
  DSHorizontalScaleChart,
  DSText,
  DSTextBlock,
} from 'design-system';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { calculateFeedbackType, type ScoreFeedbackType } from '~/domain/scores/feedback-type';
import { useGetLatestScores } from '~/shared/results/use-testing-history';
import '~/translations/en/results-playback';
import '~/translations/en/results-score-cards';
import { t } from '~/translations/i18n';
import { getRoundedScore } from '~/utils/quantities';

import { scoreBands } from '../shared/score-bands';

const results = {
  bloodSugar: { story: 'results-playback.bs-playback', card: 'blood-sugar-score-card' },
  bloodFat: { story: 'results-playback.bf-playback', card: 'blood-fat-score-card' },
} as const;

export type BloodResult = keyof typeof results;

/** Shows a blood result. Without a score, says that it is coming soon. */
export const ScorePage = memo(function ScorePage({ playbackModule }: { playbackModule: BloodResult }) {
  const score = useGetLatestScores()[playbackModule];
  const band = calculateFeedbackType(score);
  const { story } = results[playbackModule];
  return (
    <View style={styles.page}>
      <DSTextBlock size="XL" title={t(`${story}.section-title`)} />
      <View style={styles.card}>
        <DSText typography="p2Light" color="textSecondary">
          {t(`${story}.results.title`)}
        </DSText>
        {band === 'none' ? (
          <DSText typography="nantesH6Light">{t('results-playback.profile-page.coming-soon')}</DSText>
        ) : (
          <Verdict playbackModule={playbackModule} score={getRoundedScore(score)} band={band} />
        )}
      </View>
    </View>
  );
});

interface VerdictProps {
  playbackModule: BloodResult;
  score: number;
  band: Exclude<ScoreFeedbackType, 'none'>;
}

function Verdict({ playbackModule, score, band }: VerdictProps) {
  const { card } = results[playbackModule];
  const body = band === 'bad' || band === 'poor' ? 'bad' : 'good';
  return (
    <>
      <DSText typography="nantesH6Light" isMarkdownEnabled accessibilityRole="header">
        {t(`${card}.header-${band}`)}
      </DSText>
      <DSHorizontalScaleChart bands={scoreBands(card)} value={score} label={String(score)} />
      <DSDivider />
      <DSTextBlock size="S" title={t(`${card}.what-does-this-mean`)} body={t(`${card}.text-body-${body}`)} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { gap: DSGrid[24] },
  card: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[16],
    gap: DSGrid[16],
    padding: DSGrid[16],
  },
});
