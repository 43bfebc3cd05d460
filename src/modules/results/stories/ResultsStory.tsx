import { DSScreen } from 'design-system';
import { useState } from 'react';
import { LayoutAnimation } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { useGetAssessmentsQuery } from '~/services/user-health-assessment/endpoints';
import { LoadedScreen } from '~/shared/lists/LoadedScreen';
import { useTestingHistory } from '~/shared/results/use-testing-history';
import '~/translations/en/results-playback';
import { t } from '~/translations/i18n';

import type { PlaybackModule } from '../shared/factor-impact';
import { useUserHealthAssessment } from '../shared/use-user-health-assessment';
import {
  CompleteButton,
  FactorsInsideControlPage,
  FactorsOutsideControlPage,
  FactorsWithSomeControlPage,
} from './FactorPages';
import { getFactorsWithSomeControl } from './factors';
import { MakingSensePage } from './MakingSensePage';
import { ScorePage } from './ScorePage';
import { VerticalStoryCarousel, type StoryPageEntry } from './VerticalStoryCarousel';

const light = { colorMode: 'Light', showArrows: true } as const;

interface Props {
  playbackModule: PlaybackModule;
  /** Leaves the story at its end. */
  onEnd: () => void;
}

/** A story about one of the member's results, and the factors behind it. */
export function ResultsStory(props: Props) {
  // Loads the member's answers without waiting for them: only the pages about factors need them.
  useGetAssessmentsQuery(undefined, { refetchOnMountOrArgChange: true });
  return (
    <LoadedScreen query={useTestingHistory()} failure={{ title: t('results-playback.profile-page.error') }}>
      {() => <Story {...props} />}
    </LoadedScreen>
  );
}

function Story({ playbackModule, onEnd }: Props) {
  const answers = useUserHealthAssessment();
  const [isAnimationPlayed, setIsAnimationPlayed] = useState(false);
  const play = (isForwards: boolean) => () => {
    // Animates the change in height, because the two texts differ in length.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setIsAnimationPlayed(isForwards);
    analyticsService.track({
      type: 'results_playback_animation_triggered',
      playback_module: playbackModule,
      direction: isForwards ? 'forwards' : 'backwards',
    });
  };

  const pages: StoryPageEntry[] = [
    {
      ...light,
      pageId: 'making-sense-page',
      page: <MakingSensePage playbackModule={playbackModule} isAnimationPlayed={isAnimationPlayed} />,
      // The first press on the arrow plays the animation, and the next one turns the page.
      ...(isAnimationPlayed ? { overridePreviousPage: play(false) } : { overrideNextPage: play(true) }),
    },
    {
      ...light,
      pageId: 'factors-outside-control-page',
      page: <FactorsOutsideControlPage playbackModule={playbackModule} />,
    },
    {
      ...light,
      pageId: 'factors-inside-control-page',
      page: <FactorsInsideControlPage playbackModule={playbackModule} />,
      foot: <CompleteButton playbackModule={playbackModule} onEnd={onEnd} />,
    },
  ];
  if (playbackModule !== 'microbiome') {
    pages.unshift({ ...light, pageId: 'score-page', page: <ScorePage playbackModule={playbackModule} /> });
  }
  if (getFactorsWithSomeControl(playbackModule, answers).length > 0) {
    pages.splice(-1, 0, {
      ...light,
      pageId: 'factors-with-some-control-page',
      page: <FactorsWithSomeControlPage playbackModule={playbackModule} />,
    });
  }

  const trackPage = ({ pageId = '' }: StoryPageEntry) =>
    analyticsService.track({
      type: 'results_playback_carousel_screen_viewed',
      playback_module: playbackModule,
      page: pageId,
    });

  return (
    <DSScreen disableInsets horizontalPadding={false} scrollDisabled backgroundColor="surfaceSecondary">
      <VerticalStoryCarousel pages={pages} scrollEnabled onPageChanged={trackPage} />
    </DSScreen>
  );
}
