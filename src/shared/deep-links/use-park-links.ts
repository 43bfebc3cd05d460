import { useEffect } from 'react';
import { Linking } from 'react-native';

import { GOOGLE_REDIRECT } from '~/platform/google-sign-in/redirect';
import { getInitialLink } from '~/platform/initial-link';
import { useLastNotificationTap } from '~/platform/notifications';

import { parkLink } from './parked-link';

/**
 * Time of the last notification whose tap was handled. The phone reports the same tap for as long as the app
 * runs.
 */
let lastTapTime: number | undefined;

/** Ignores the link that ends a Google sign-in. Links are sent to analytics, which must not get its token. */
function park(url: string | null) {
  if (url && !url.startsWith(GOOGLE_REDIRECT)) parkLink(url);
}

/**
 * Stores the link that launched the app, links that arrive while it runs, and those of tapped notifications.
 */
export function useParkLinks() {
  useEffect(() => {
    getInitialLink().then(park, () => undefined);
    const subscription = Linking.addEventListener('url', ({ url }) => park(url));
    return () => subscription.remove();
  }, []);

  const tap = useLastNotificationTap();
  const link = tap?.data.link;
  const shownAt = tap?.shownAt.getTime();
  useEffect(() => {
    if (typeof link !== 'string' || shownAt === undefined || shownAt === lastTapTime) return;
    lastTapTime = shownAt;
    parkLink(link, new Date(shownAt));
  }, [link, shownAt]);
}
