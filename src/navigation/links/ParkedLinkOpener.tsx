import { isAppsFlyerDeepLink } from '~/analytics/freemium/install-attribution';
import { useUnhandledDeeplink } from '~/shared/deep-links/parked-link';
import { lazyScreen } from '~/shared/navigation/lazy-screen';
import { ScreenFrame } from '~/shared/navigation/ScreenFrame';

import type { Edition } from '../use-edition';

const LinkOpener = lazyScreen(async () => (await import('./LinkOpener')).LinkOpener);

/**
 * Opens waiting links, except those of campaigns. The attribution service resolves these, and they come back
 * as normal links.
 */
export function ParkedLinkOpener({ edition }: { edition: Edition }) {
  const { unhandledUrl } = useUnhandledDeeplink();
  if (!unhandledUrl || isAppsFlyerDeepLink(unhandledUrl.url)) return null;
  return (
    <ScreenFrame key={unhandledUrl.url} isOptional>
      <LinkOpener link={unhandledUrl} edition={edition} />
    </ScreenFrame>
  );
}
