import { DSScreen, DSStoryCarousel, DSTopNavigation, KivActivityIndicator } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { calculateFeedbackType } from '~/domain/scores/feedback-type';
import { wasReplaced } from '~/services/base/dispatch-endpoint';
import { LateNotice } from '~/shared/lists/LateNotice';
import { useCallWhenInView } from '~/shared/navigation/use-call-when-in-view';
import { useGetLatestScores, useTestingHistory } from '~/shared/results/use-testing-history';
import { StoryVideoPage } from '~/shared/story-video/StoryVideoPage';
import type { StoryVideoTitleKey } from '~/shared/story-video/story-video-title-key';
import { useStoryVideoContentForKey } from '~/shared/story-video/use-story-video-content';
import '~/translations/en/results-playback';
import { t } from '~/translations/i18n';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

import type { PlaybackModule } from '../shared/factor-impact';
import { LeadToProfile } from '../shared/LeadToProfile';

const films = {
  bloodSugar: { name: 'blood-sugar', next: 'BloodSugarPlaybackCarousel' },
  bloodFat: { name: 'blood-fat', next: 'BloodFatPlaybackCarousel' },
  microbiome: { name: 'microbiome', next: 'YourGutHealth' },
} as const;

/** Plays the film that introduces a result. Its button leads to the result. */
export function ResultsPlaybackVideoScreen() {
  const { params } = useAppRoute<'ResultsPlaybackVideo'>();
  return params?.videoType ? <FilmOfResult videoType={params.videoType} /> : <LeadToProfile />;
}

/** Plays the film that matches the member's score. Without a score, skips the film and opens the result. */
function FilmOfResult({ videoType }: { videoType: PlaybackModule }) {
  const navigation = useAppNavigation();
  const { isLoading, error } = useTestingHistory();
  const band = calculateFeedbackType(useGetLatestScores()[videoType]);
  const { name, next } = films[videoType];

  const goOn = () => navigation.popTo(next);
  useCallWhenInView(band === 'none' && !isLoading && !wasReplaced({ error }), goOn);

  if (band !== 'none') return <ResultFilm name={`${band}-results-${name}`} onContinue={goOn} />;
  return (
    <DSScreen stickyHeader={<DSTopNavigation colorVariant="transparent" close={navigation.goBack} />}>
      <View style={styles.waiting}>
        <KivActivityIndicator />
        <LateNotice />
      </View>
    </DSScreen>
  );
}

interface FilmProps {
  name: StoryVideoTitleKey;
  onContinue: () => void;
}

function ResultFilm({ name, onContinue }: FilmProps) {
  const navigation = useAppNavigation();
  const { streamingUrl, subtitlesUrl } = useStoryVideoContentForKey(name);
  return (
    <DSScreen disableInsets horizontalPadding={false} scrollDisabled>
      <DSStoryCarousel
        scrollEnabled={false}
        onPressClose={() => navigation.popTo('Profile')}
        pages={[
          {
            pageId: 'test-day-finished-video',
            colorMode: 'Dark',
            showArrows: false,
            page: <StoryVideoPage url={streamingUrl} subtitleUrl={subtitlesUrl} shouldPlay />,
            bottomActions: {
              buttons: [
                {
                  variant: 'primary',
                  size: 'xl',
                  text: t('results-playback.bs-playback.results.video-cta'),
                  accessibilityHint: t('results-playback.bs-playback.results.video-cta-accessibility-hint'),
                  onPress: onContinue,
                },
              ],
            },
          },
        ]}
      />
    </DSScreen>
  );
}

const styles = StyleSheet.create({ waiting: { alignItems: 'center', flex: 1, justifyContent: 'center' } });
