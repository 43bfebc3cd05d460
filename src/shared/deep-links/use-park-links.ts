import { useEffect } from 'react';
import { Linking } from 'react-native';

import { GOOGLE_REDIRECT } from '~/platform/google-sign-in/redirect';
import { getInitialLink } from '~/platform/initial-link';
import { useLastNotificationTap } from '~/platform/notifications';

import { parkLink } from './parked-link';

/** The phone goes on telling of the last tap for as long as the app runs. */
let lastTapTime: number | undefined;

/** The phone tells everybody of a sign-in too, and what is parked goes on to analytics: its token must not. */
function park(url: string | null) {
  if (url && !url.startsWith(GOOGLE_REDIRECT)) parkLink(url);
}

/** Parks the link that launched the app, those that come while it runs, and those of tapped notifications. */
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
