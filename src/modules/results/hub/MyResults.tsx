import { DSBorderRadius, DSColors, DSGrid, DSText, FadeIn } from 'design-system';
import { useEffect } from 'react';
import { StyleSheet, View, type DimensionValue } from 'react-native';

import { calculateFeedbackType } from '~/domain/scores/feedback-type';
import { useGetFFQDietScoreQuery } from '~/services/monolith/diet-assessment';
import { Loaded } from '~/shared/lists/Loaded';
import { reloadTestingHistory } from '~/shared/member/reload-testing-history';
import { isBloodMissing, useMissingSpecimens } from '~/shared/results/use-missing-specimens';
import {
  useGetUnviewedTestingCycleUUIDs,
  useNumberOfCompletedModules,
} from '~/shared/results/use-seen-results';
import { useGetLatestScores, useTestingHistory } from '~/shared/results/use-testing-history';
import {
  selectMetabolicResultsShippedAt,
  selectMicrobiomeResultsShippedAt,
} from '~/store/slices/auth-selectors';
import { useAppDispatch, useAppSelector } from '~/store/store';
import '~/translations/en/results-playback';
import { t } from '~/translations/i18n';
import { newDateWithArgs } from '~/utils/dates';
import { useAppNavigation } from '~/utils/navigation';

import { ScoreModuleCard } from './ScoreModuleCard';
import { useOpenMicrobiomeResults } from './use-open-microbiome-results';

/** Shows a card for each result, and how many results the member has explored. */
export function MyResults() {
  const history = useTestingHistory();
  const dispatch = useAppDispatch();
  useEffect(() => void reloadTestingHistory(dispatch).catch(() => undefined), [dispatch]);

  return (
    <Loaded query={history} isPart failure={{ title: t('results-playback.profile-page.error') }}>
      {() => <Results />}
    </Loaded>
  );
}

function Results() {
  const navigation = useAppNavigation();
  const results = useTestingHistory().data.test_results;
  const scores = useGetLatestScores();
  // Asks again each time, because the member may have described their diet since the last visit.
  const diet = useGetFFQDietScoreQuery(undefined, { refetchOnMountOrArgChange: true }).data;
  const dietScore = diet?.ffq_diet_score ?? undefined;
  const hasMetabolicResults = Boolean(useAppSelector(selectMetabolicResultsShippedAt));
  const hasMicrobiomeResults = Boolean(useAppSelector(selectMicrobiomeResultsShippedAt));
  const isNewMicrobiome = useGetUnviewedTestingCycleUUIDs().length > 0;
  const openMicrobiomeResults = useOpenMicrobiomeResults();
  const missing = useMissingSpecimens();
  const isBloodIncomplete = isBloodMissing(missing);

  const firstTest = dateOf(results[0]?.tested_at);
  const open =
    (name: 'BloodSugarPlayback' | 'BloodFatPlayback' | 'UnderstandingYourDietAssessmentResults') => () =>
      navigation.push(name);
  return (
    <FadeIn style={styles.results}>
      <Progress hasMetabolicResults={hasMetabolicResults} hasMicrobiomeResults={hasMicrobiomeResults} />
      <ScoreModuleCard
        title={t('results-playback.profile-page.bs-control')}
        feedbackText={verdict('bs', scores.bloodSugar)}
        score={scores.bloodSugar}
        testDate={firstTest}
        hasResults={hasMetabolicResults}
        isIncomplete={isBloodIncomplete}
        onPress={open('BloodSugarPlayback')}
      />
      <ScoreModuleCard
        title={t('results-playback.profile-page.bf-control')}
        feedbackText={verdict('bf', scores.bloodFat)}
        score={scores.bloodFat}
        testDate={firstTest}
        hasResults={hasMetabolicResults}
        isIncomplete={isBloodIncomplete}
        onPress={open('BloodFatPlayback')}
      />
      <ScoreModuleCard
        title={t('results-playback.profile-page.microbiome-score')}
        feedbackText={verdict('gh', scores.microbiome)}
        score={scores.microbiome}
        testDate={dateOf(results.at(-1)?.tested_at)}
        isNewResults={isNewMicrobiome}
        hasResults={hasMicrobiomeResults}
        isIncomplete={missing.includes('gut')}
        onPress={openMicrobiomeResults}
      />
      <DSText typography="lotaH6Regular" accessibilityRole="header" style={styles.heading}>
        {t('results-playback.profile-page.diet-quality')}
      </DSText>
      <ScoreModuleCard
        title={t('results-playback.profile-page.diet-assessment')}
        // Without a score, the card says "No data". Otherwise it would say "Coming soon" to members who never
        // described their diet.
        feedbackText={
          diet && (verdict('da', dietScore) || t('results-playback.contributing-factors.no-data'))
        }
        score={dietScore}
        testDate={firstTest}
        hasResults={hasMetabolicResults}
        isIncomplete={isBloodIncomplete}
        onPress={open('UnderstandingYourDietAssessmentResults')}
      />
    </FadeIn>
  );
}

const dateOf = (text?: string) => (text ? newDateWithArgs(text) : undefined);

function verdict(result: 'bs' | 'bf' | 'gh' | 'da', score?: number): string {
  const band = calculateFeedbackType(score);
  return band === 'none' ? '' : t(`results-playback.${result}-playback.results.${band}`);
}

const ALL_MODULES = 4;

function Progress(shipped: { hasMetabolicResults: boolean; hasMicrobiomeResults: boolean }) {
  const completed = useNumberOfCompletedModules();
  const total = shipped.hasMetabolicResults && !shipped.hasMicrobiomeResults ? ALL_MODULES - 1 : ALL_MODULES;
  const isShown = shipped.hasMetabolicResults && completed < ALL_MODULES;
  return (
    <View style={styles.progress}>
      <View style={styles.headingRow}>
        <DSText typography="lotaH6Regular" accessibilityRole="header">
          {t('results-playback.profile-page.my-results')}
        </DSText>
        {isShown ? (
          <DSText typography="p3Light" color="textSecondary">
            {t('results-playback.profile-page.number-read', {
              numberOfCompletedModules: completed,
              numberOfModules: total,
            })}
          </DSText>
        ) : null}
      </View>
      {isShown ? (
        <View testID="results-playback-progress-bar" style={styles.track}>
          <View style={[styles.fill, { width: getProgressBarProgress(completed, total) }]} />
        </View>
      ) : null}
    </View>
  );
}

const SMALLEST_FILL = 8;

/** Returns the width of the filled part. It is never 0, so that the bar doesn't look empty. */
export function getProgressBarProgress(completed: number, total: number): DimensionValue {
  const percent = Math.round((completed / total) * 100);
  return percent > SMALLEST_FILL ? `${percent}%` : SMALLEST_FILL;
}

const styles = StyleSheet.create({
  results: { gap: DSGrid[12] },
  progress: { gap: DSGrid[12] },
  headingRow: {
    alignItems: 'baseline',
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
  },
  heading: { marginTop: DSGrid[20] },
  track: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius.full,
    height: DSGrid[4],
    overflow: 'hidden',
  },
  fill: { backgroundColor: DSColors.scoresExcellent, borderRadius: DSBorderRadius.full, height: DSGrid[4] },
});
