import { useGetCompanionPayload } from '~/shared/companion/tab-data';
import '~/translations/en/companion';
import { t } from '~/translations/i18n';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

import { CompanionFullScreenVideoCarousel } from '../videos/CompanionFullScreenVideoCarousel';
import { withTabData } from '../with-tab-data';

/** Plays an excerpt of each episode, with a link to the whole one. */
export const CompanionFullScreenPodcastsScreen = withTabData(() => {
  const navigation = useAppNavigation();
  const { componentName, initialIndex } = useAppRoute<'CompanionFullScreenPodcasts'>().params;
  return (
    <CompanionFullScreenVideoCarousel
      componentName="KIV_PODCASTS"
      initialIndex={initialIndex}
      videos={useGetCompanionPayload(componentName)?.podcasts ?? []}
      describeFoot={({ youtubeUrl: url }) => ({
        text: t('companion.podcasts.full-podcast-title'),
        onPress: () => navigation.navigate('CompanionFullPodcast', { url }),
      })}
    />
  );
});
