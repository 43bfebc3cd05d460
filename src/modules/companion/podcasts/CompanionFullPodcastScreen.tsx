import { DSScreen, DSTopNavigation } from 'design-system';

import { WebView } from '~/platform/web-view/WebView';
import '~/translations/en/companion';
import { t } from '~/translations/i18n';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

/** Shows the web page with the whole episode of a podcast. */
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
