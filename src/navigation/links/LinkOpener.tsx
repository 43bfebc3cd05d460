import { useEffect, useEffectEvent } from 'react';

import { useUnhandledDeeplink, type ParkedLink } from '~/shared/deep-links/parked-link';
import { useHandleDeepLink } from '~/shared/deep-links/use-handle-deep-link';
import { useDiscardAlert } from '~/shared/dialogs/use-discard-alert';
import { selectIsMemberKnown } from '~/shared/member/is-member-known';
import { isAnyWorkUnsaved } from '~/shared/navigation/work-in-hand';
import { store } from '~/store/store';
import { getDeeplinkFromUrl } from '~/utils/deep-links';
import { navigationRef } from '~/utils/navigation';

import type { Edition } from '../use-edition';

/** Links that choose what the launch screen shows. They work without a signed-in member. */
const launchLinks = new Set<string | undefined>(['kiv-freemium', 'meet-jiv', 'kiv-classic']);

/**
 * Whether the link can be opened now. If not, it waits for the sign-in, or until the Classic splash screen
 * has loaded the member.
 */
function canOpenNow(url: string, edition: Edition) {
  const link = getDeeplinkFromUrl(url);
  if (!link || launchLinks.has(link.path)) return true;
  if (edition === 'none') return false;
  return navigationRef.getCurrentRoute()?.name !== 'ClassicSplash' || selectIsMemberKnown(store.getState());
}

/**
 * Whether the link could close a screen with unsaved work. Launch links open no screen, and the support chat
 * opens on top of the other screens.
 */
function wouldLoseWork(url: string) {
  const { path } = getDeeplinkFromUrl(url) ?? {};
  if (!path || launchLinks.has(path) || path.startsWith('open-intercom')) return false;
  return isAnyWorkUnsaved();
}

/** Opens a link as soon as possible. If the member has unsaved work, asks first. */
export function LinkOpener({ link, edition }: { link: ParkedLink; edition: Edition }) {
  const { resetUrl } = useUnhandledDeeplink();
  const { handleDeepLinkUrl } = useHandleDeepLink();

  const open = () => handleDeepLinkUrl(link.url, link.firedAt);
  const askToDiscard = useDiscardAlert(open);

  const take = useEffectEvent(() => {
    resetUrl();
    if (wouldLoseWork(link.url)) askToDiscard();
    else open();
  });
  useEffect(() => {
    if (canOpenNow(link.url, edition)) take();
  }, [link, edition]);

  return null;
}
