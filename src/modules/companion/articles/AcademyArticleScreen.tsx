import { DSScreen, DSTopNavigation } from 'design-system';
import { useRef } from 'react';

import { settings } from '~/platform/settings';
import type { WebViewHandle } from '~/platform/web-view/types';
import { WebView } from '~/platform/web-view/WebView';
import { openUrlInDefaultBrowser } from '~/shared/browser/open-url';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

const articleOrigins = [settings.websiteHost, settings.articleTestsHost].map((host) => new URL(host).origin);

/** Removes the slash at the end of a path, which websites may add. */
const withoutSlash = (address: string) => address.replace(/\/(?=$|[?#])/, '');

/** Shows one page of the website. Links on it open outside the app. */
export function AcademyArticleScreen() {
  const { url, topNavigationTitle = '' } = useAppRoute<'AcademyArticle'>().params;
  const { goBack } = useAppNavigation();
  const page = useRef<WebViewHandle>(null);
  return (
    <DSScreen
      horizontalPadding={false}
      scrollDisabled
      stickyHeader={<DSTopNavigation colorVariant="white" back={goBack} title={topNavigationTitle} />}
    >
      <WebView
        ref={page}
        address={url}
        title={topNavigationTitle}
        allowedOrigins={articleOrigins}
        onAddress={(address) => {
          if (withoutSlash(address) === withoutSlash(url)) return;
          page.current?.stop();
          void openUrlInDefaultBrowser(address);
        }}
      />
    </DSScreen>
  );
}
