import { DSScreen, DSStoryCarousel, DSTopNavigation } from 'design-system';
import type { VideoPlayer } from 'expo-video';
import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { StoryVideoPage } from '~/shared/story-video/StoryVideoPage';
import {
  selectActiveLevel,
  selectProgramBaseAnalyticsData,
  selectProgramIntroVideo,
} from '~/store/slices/program';
import '~/translations/en/programs';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

/** Shows the introductory video of a programme. */
export function ProgramIntroVideoScreen() {
  const navigation = useAppNavigation();
  const film = useSelector(selectProgramIntroVideo);
  const level = useSelector(selectActiveLevel);
  const base = useSelector(selectProgramBaseAnalyticsData);
  const player = useRef<VideoPlayer>(null);

  useEffect(() => analyticsService.track({ type: 'program_intro_video_screen_viewed', ...base }), [base]);

  const trackTap = (tap_location: string) => {
    const { currentTime: interaction_time = 0, duration: video_length = 0 } = player.current ?? {};
    analyticsService.track({
      type: 'program_intro_video_screen_tapped',
      tap_location,
      video_length,
      interaction_time,
      interaction_percentage: video_length > 0 ? interaction_time / video_length : 0,
      ...base,
    });
  };
  const goOn = () => {
    trackTap('cta');
    navigation.replace('ProgramTaskIntro', {
      levelId: level?.levelId ?? '',
      taskId: level?.tasks[0]?.taskId ?? '',
    });
  };
  const close = () => {
    trackTap('close');
    navigation.replace('ProgramOverview');
  };

  return (
    <DSScreen
      horizontalPadding={false}
      scrollDisabled
      enableOverlayHeaderShadow={false}
      overlayHeader={<DSTopNavigation colorVariant="transparent" close={close} />}
    >
      <DSStoryCarousel
        scrollEnabled={false}
        showProgressBar={false}
        pages={[
          {
            pageId: 'program-intro-video',
            colorMode: 'Dark',
            showArrows: false,
            page: (
              <StoryVideoPage
                url={film?.url ?? ''}
                subtitleUrl={film?.subtitlesUrl ?? ''}
                shouldPlay
                onFinish={goOn}
                videoPlayerRef={player}
                onInteractionTrack={trackTap}
              />
            ),
            bottomActions: {
              buttons: [
                {
                  text: t('programs.intro-video-screen.cta'),
                  variant: 'primary',
                  size: 'xl',
                  accessibilityLabel: t('programs.intro-video-screen.cta-accessibility-label'),
                  accessibilityHint: t('programs.intro-video-screen.cta-accessibility-hint'),
                  onPress: goOn,
                },
              ],
            },
          },
        ]}
      />
    </DSScreen>
  );
}
