import { isAppsFlyerDeepLink } from '~/analytics/freemium/install-attribution';
import { useUnhandledDeeplink } from '~/shared/deep-links/parked-link';
import { lazyScreen } from '~/shared/navigation/lazy-screen';
import { ScreenFrame } from '~/shared/navigation/ScreenFrame';

import type { Edition } from '../use-edition';

const LinkOpener = lazyScreen(async () => (await import('./LinkOpener')).LinkOpener);

/** Opens the links that wait, but for those of campaigns: they come again when their service has resolved them. */
export function ParkedLinkOpener({ edition }: { edition: Edition }) {
  const { unhandledUrl } = useUnhandledDeeplink();
  if (!unhandledUrl || isAppsFlyerDeepLink(unhandledUrl.url)) return null;
  return (
    <ScreenFrame key={unhandledUrl.url} isOptional>
      <LinkOpener link={unhandledUrl} edition={edition} />
    </ScreenFrame>
  );
}
