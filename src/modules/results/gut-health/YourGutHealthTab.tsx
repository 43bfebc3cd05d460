import scoreDecreasersVideoPreview from 'assets/images/results-playback/score-decreasers-video-preview.png';
import { DSColors, DSGrid, DSScreenColumn, DSText, DSVideoThumbnailCard } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { settings } from '~/platform/settings';
import { submitParticipantEvent } from '~/services/journal/participant-event-thunks';
import { useUserHasSeenBacteriaIntro } from '~/shared/results/use-seen-results';
import { useGutTests, useScoreDecreasedInLatestTestingCycle } from '~/shared/results/use-testing-history';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/design-system';
import '~/translations/en/results-playback';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import type { BacteriaType } from './gut-bugs';
import { GutBoosters } from './GutBoosters';
import { GutBugs } from './GutBugs';
import { GutProgress } from './GutProgress';
import { MicrobiomeScoreCard } from './MicrobiomeScoreCard';
import { StaticFactorsCard } from './StaticFactorsCard';
import { VideoPreviewCard } from './VideoPreviewCard';

/** Shows the gut results of one test. Empty if the test has none. */
export function YourGutHealthTab({ testingCycle }: { testingCycle: number }) {
  const navigation = useAppNavigation();
  const tests = useGutTests();
  const place = tests.findIndex(({ testing_cycle }) => testing_cycle === testingCycle);
  const hasScoreDecreased = useScoreDecreasedInLatestTestingCycle();
  const current = tests[place]?.results.microbiome;
  const previous = tests[place - 1]?.results.microbiome;
  const hasMultipleResults = tests.length > 1;
  const introduceBacteria = useIntroduceBacteria();
  const { bottom } = useSafeAreaInsets();
  if (!current) return null;

  const score = current.score?.score;
  const bacteriaCard = (bacteriaType: BacteriaType) => (
    <GutBugs
      bacteriaType={bacteriaType}
      selectedTestingCycleGutBugs={current[`${bacteriaType}_gut_bugs`]}
      previousTestingCycleGutBugs={previous?.[`${bacteriaType}_gut_bugs`]}
      hasMultipleResults={hasMultipleResults}
      onPress={introduceBacteria && (() => introduceBacteria(bacteriaType))}
    />
  );
  const watchScoreDecreasers = () => {
    analyticsService.track({
      type: 'retest_results_insight_card_pressed',
      insight: 'disappointed-by-results',
    });
    navigation.push('MicrobiomeScoreDecreasers', { entryPoint: 'video-preview-card' });
  };

  return (
    <View style={[DSScreenColumn, styles.tab, { paddingBottom: DSGrid[24] + bottom }]}>
      {hasMultipleResults ? (
        <GutProgress
          testingCycle={testingCycle}
          currentScore={score}
          previousScore={previous?.score?.score}
        />
      ) : (
        <View style={styles.firstTest}>
          {score === undefined ? null : <MicrobiomeScoreCard score={score} />}
          <StaticFactorsCard />
        </View>
      )}
      {hasScoreDecreased && place === tests.length - 1 ? (
        <VideoPreviewCard
          duration={162}
          previewImage={scoreDecreasersVideoPreview}
          onPress={watchScoreDecreasers}
        />
      ) : null}
      <DSText typography="p2Regular" accessibilityRole="header">
        {t('results-playback.gh-playback.bacteria-insights')}
      </DSText>
      {bacteriaCard('good')}
      {bacteriaCard('bad')}
      <GutBoosters testingCycle={testingCycle} />
      {place === 0 ? (
        <DSVideoThumbnailCard
          width="100%"
          source={{ uri: EXPLANATION_PICTURE }}
          duration={105}
          leftItemProps={{
            iconName: 'Play',
            size: 'm',
            variant: 'secondary',
            text: t('design-system.video-thumbnail-card.play'),
          }}
          rightItemProps={{ size: 'm', variant: 'outline' }}
          accessibilityLabel={t('design-system.video-thumbnail-card.play')}
          onPress={() => navigation.navigate('ResultsPlaybackVideo', { videoType: 'microbiome' })}
        />
      ) : null}
    </View>
  );
}

const EXPLANATION_PICTURE = `${settings.cmsHost}/assets/10000/1732183180-thumbnail_gut_health_results_explained.png`;

/**
 * Returns a function that opens the introduction to gut bacteria. Returns `undefined` if the member has
 * already seen it, or has several tests.
 */
function useIntroduceBacteria() {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const isIntroduced = useUserHasSeenBacteriaIntro();
  const isFirstTest = useGutTests().length === 1;
  if (isIntroduced || !isFirstTest) return undefined;
  return (entryPoint: BacteriaType) => {
    navigation.push('YourBacteriaIntro', { entryPoint });
    const event_type = ParticipantEventKey.YourBacteriaIntro;
    void dispatch(submitParticipantEvent({ event_type, source: 'results_playback' }));
  };
}

const styles = StyleSheet.create({
  tab: {
    backgroundColor: DSColors.surfaceSecondary,
    gap: DSGrid[16],
    paddingHorizontal: DSGrid[16],
    paddingTop: DSGrid[12],
  },
  firstTest: { gap: DSGrid[16], marginBottom: DSGrid[16] },
});
