import { useEffect, useEffectEvent } from 'react';

import { useUnhandledDeeplink, type ParkedLink } from '~/shared/deep-links/parked-link';
import { useHandleDeepLink } from '~/shared/deep-links/use-handle-deep-link';
import { selectIsMemberKnown } from '~/shared/member/is-member-known';
import { store } from '~/store/store';
import { getDeeplinkFromUrl } from '~/utils/deep-links';
import { navigationRef } from '~/utils/navigation';

import type { Edition } from '../use-edition';

/** They choose what the launch screen shows, and need no member. */
const launchLinks = new Set<string | undefined>(['kiv-freemium', 'meet-jiv', 'kiv-classic']);

/** Whether there can be a screen for the link by now. If not, it waits for the sign-in, or for the Classic splash. */
function isItsTime(url: string, edition: Edition) {
  const link = getDeeplinkFromUrl(url);
  if (!link || launchLinks.has(link.path)) return true;
  if (edition === 'none') return false;
  return navigationRef.getCurrentRoute()?.name !== 'ClassicSplash' || selectIsMemberKnown(store.getState());
}

/** Opens a link as soon as it can. */
export function LinkOpener({ link, edition }: { link: ParkedLink; edition: Edition }) {
  const { resetUrl } = useUnhandledDeeplink();
  const { handleDeepLinkUrl } = useHandleDeepLink();

  const open = useEffectEvent(({ url, firedAt }: ParkedLink) => {
    resetUrl();
    handleDeepLinkUrl(url, firedAt);
  });
  useEffect(() => {
    if (isItsTime(link.url, edition)) open(link);
  }, [link, edition]);

  return null;
}
