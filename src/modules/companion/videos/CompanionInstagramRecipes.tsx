import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

import '~/translations/en/companion';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { useCompanionComponent, useIsComponentInView } from '../list/component-context';
import { CompanionRail } from '../templates/CompanionRail';
import { useGetInstagramRecipeVideoDetails } from './companion-videos';
import { trackVideoInteraction, trackVideoLoadTime } from './video-events';
import { VideoCardItem } from './VideoCardItem';

/** Recipes as short films, of which the first in view plays. */
export function CompanionInstagramRecipes() {
  const navigation = useAppNavigation();
  const { companionComponent, handleCompanionComponentContentTapped } = useCompanionComponent();
  const { name: componentName, variant } = companionComponent;
  const [leading, setLeading] = useState(0);
  const isInView = useIsComponentInView();
  const isFocused = useIsFocused();
  return (
    <CompanionRail
      title={t('companion.instagram-recipes.title')}
      data={useGetInstagramRecipeVideoDetails()}
      onFirstVisibleChanged={setLeading}
      renderContent={(video, rank) => {
        const shown = { video, rank, componentName, variant };
        return (
          <VideoCardItem
            key={video.id}
            video={video}
            isPlaying={isInView && isFocused && rank === leading}
            onLoadCompleted={(loadTime) => trackVideoLoadTime(shown, loadTime)}
            onPress={(playback) => {
              handleCompanionComponentContentTapped({
                contentId: video.id,
                contentIndex: rank,
                contentTitle: video.title,
              });
              trackVideoInteraction(shown, playback, { view_location: 'companion', tap_location: 'content' });
              navigation.navigate('CompanionFullScreenInstagramRecipes', {
                initialIndex: rank,
                initialVideoPosition: playback.position,
              });
            }}
          />
        );
      }}
    />
  );
}
