import { useIsFocused } from '@react-navigation/native';
import { DSRectLoader } from 'design-system';
import { memo, Suspense, useState } from 'react';
import { View } from 'react-native';

import { lazyScreen } from '~/shared/navigation/lazy-screen';
import { ScreenFrame } from '~/shared/navigation/ScreenFrame';
import '~/translations/en/companion';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { useCompanionComponent, useComponentPayload, useIsComponentInView } from '../list/component-context';
import { CompanionRail } from '../templates/CompanionRail';
import { useGetInstagramRecipeVideoDetails, type CompanionVideo } from './companion-videos';
import { trackVideoInteraction, trackVideoLoadTime } from './video-events';
import { videoSize } from './video-size';

/** Loaded separately, because it includes the video player. The rest of the tab doesn't wait for it. */
const VideoCardItem = lazyScreen(async () => (await import('./VideoCardItem')).VideoCardItem);

/** A rail of recipe videos. The first one in view plays. */
export function CompanionInstagramRecipes() {
  const [leading, setLeading] = useState(0);
  const isInView = useIsComponentInView();
  const isFocused = useIsFocused();
  return (
    <CompanionRail
      title={t('companion.instagram-recipes.title')}
      data={useGetInstagramRecipeVideoDetails(useComponentPayload())}
      onFirstVisibleChanged={setLeading}
      renderContent={(video, rank) => (
        <RailVideo video={video} rank={rank} isPlaying={isInView && isFocused && rank === leading} />
      )}
    />
  );
}

interface RailVideoProps {
  video: CompanionVideo;
  rank: number;
  isPlaying: boolean;
}

const RailVideo = memo(function RailVideo({ video, rank, isPlaying }: RailVideoProps) {
  const navigation = useAppNavigation();
  const { companionComponent, handleCompanionComponentContentTapped } = useCompanionComponent();
  const shown = {
    video,
    rank,
    componentName: companionComponent.name,
    variant: companionComponent.variant,
  };
  return (
    <ScreenFrame isOptional>
      <Suspense fallback={<VideoLoading />}>
        <VideoCardItem
          video={video}
          isPlaying={isPlaying}
          onLoadCompleted={(loadTime) => trackVideoLoadTime(shown, loadTime)}
          onPress={(playback) => {
            handleCompanionComponentContentTapped({
              contentId: video.id,
              contentIndex: rank,
              contentTitle: video.title,
            });
            const where = { view_location: 'companion', tap_location: 'content' } as const;
            trackVideoInteraction(shown, playback, where);
            navigation.navigate('CompanionFullScreenInstagramRecipes', {
              initialIndex: rank,
              initialVideoPosition: playback.position,
            });
          }}
        />
      </Suspense>
    </ScreenFrame>
  );
});

const VideoLoading = () => (
  <View style={videoSize}>
    <DSRectLoader />
  </View>
);
