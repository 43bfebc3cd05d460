import { analyticsService } from '~/analytics/classic/analytics-service';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import { useIsDevMenuAccessEnabled } from '~/shared/feature-flags/use-is-dev-menu-access-enabled';
import { selectAppAccessStatus } from '~/store/slices/auth-selectors';
import { store } from '~/store/store';
import { getDeeplinkFromUrl, type DeepLink } from '~/utils/deep-links';

import { carryOutLink } from './carry-out-link';
import { resetTo } from './open-screens';

const isDeveloperScreen = (name: string) => name.startsWith('Dev') || name === 'UserRequestLogs';

/** Returns functions that open links. Errors are reported, not thrown. */
export function useHandleDeepLink() {
  const isDeveloper = useIsDevMenuAccessEnabled();

  const handleDeepLink = async (link: DeepLink, firedAt: Date) => {
    const { dispatch, getState } = store.present;
    if (selectAppAccessStatus(getState()) === 'Deny') return resetTo([{ name: 'AccessDenied' }]);
    // Anybody can send a link, so developer screens only open for members who may see them.
    if (link.path === 'open-screen' && isDeveloperScreen(link.screen_name) && !isDeveloper) return;
    try {
      await carryOutLink(link, firedAt, dispatch);
    } catch (cause) {
      const tags = { ...link } as Record<string, string | undefined>;
      sentryService.captureException({ title: 'Deeplink Error', cause, tags, fingerprint: ['deep-linking'] });
    }
  };

  const handleDeepLinkUrl = (url: string, firedAt = new Date()) => {
    analyticsService.track({ type: 'deep-link-opened', link: url });
    const link = getDeeplinkFromUrl(url);
    if (link) void handleDeepLink(link, firedAt);
    else if (!url.includes('://'))
      sentryService.captureException({ title: 'Deeplink Error', message: `Not an address: ${url}` });
  };

  return { handleDeepLinkUrl, handleDeepLink };
}
