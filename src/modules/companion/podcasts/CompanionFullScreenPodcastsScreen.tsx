import { useGetCompanionPayload } from '~/shared/companion/tab-data';
import '~/translations/en/companion';
import { t } from '~/translations/i18n';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

import { CompanionFullScreenVideoCarousel } from '../videos/CompanionFullScreenVideoCarousel';
import { withTabData } from '../with-tab-data';
import type { PodcastPayload } from './podcast';

/** A taste of each episode, which leads to the whole of it. */
export const CompanionFullScreenPodcastsScreen = withTabData(() => {
  const navigation = useAppNavigation();
  const { componentName, initialIndex } = useAppRoute<'CompanionFullScreenPodcasts'>().params;
  return (
    <CompanionFullScreenVideoCarousel
      componentName="KIV_PODCASTS"
      initialIndex={initialIndex}
      videos={useGetCompanionPayload<PodcastPayload>(componentName)?.podcasts ?? []}
      describeFoot={({ youtubeUrl: url }) => ({
        text: t('companion.podcasts.full-podcast-title'),
        onPress: () => navigation.navigate('CompanionFullPodcast', { url }),
      })}
    />
  );
});
