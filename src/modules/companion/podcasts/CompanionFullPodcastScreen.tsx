import { DSScreen, DSTopNavigation } from 'design-system';

import { WebView } from '~/platform/web-view/WebView';
import '~/translations/en/companion';
import { t } from '~/translations/i18n';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

/** A whole episode, on the page of the site that streams it. */
export function CompanionFullPodcastScreen() {
  const { goBack } = useAppNavigation();
  const title = t('companion.podcasts.title');
  return (
    <DSScreen
      horizontalPadding={false}
      scrollDisabled
      stickyHeader={<DSTopNavigation colorVariant="white" back={goBack} title={title} />}
    >
      <WebView address={useAppRoute<'CompanionFullPodcast'>().params.url} title={title} />
    </DSScreen>
  );
}
