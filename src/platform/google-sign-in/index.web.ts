import { settings } from '~/platform/settings';

import { readGoogleResult } from './read-result';
import type { GoogleSignInResult } from './types';

const LOOK_AGAIN_MS = 300;

/** Lets the member choose a Google account in a popup. Closing the popup cancels the sign-in. */
export function signInToGoogle(): Promise<GoogleSignInResult> {
  const page = new URL(settings.googleAccountsPage);
  page.searchParams.set('client_id', settings.googleClientId);
  page.searchParams.set('origin', location.origin);
  const picker = window.open(page, 'google-account', 'popup,width=420,height=640');
  if (!picker) return Promise.resolve({ type: 'cancelled' });

  return new Promise((resolve) => {
    const finish = (result: GoogleSignInResult) => {
      window.removeEventListener('message', onMessage);
      clearInterval(watch);
      resolve(result);
    };
    const onMessage = ({ origin, source, data }: MessageEvent<{ type?: string; idToken?: string }>) => {
      if (origin !== page.origin || source !== picker || data.type !== 'google-account') return;
      finish(readGoogleResult(data.idToken));
    };
    window.addEventListener('message', onMessage);
    // The popup's last message may arrive after it has closed, so this waits for one more check before
    // cancelling.
    let wasClosed = false;
    const watch = setInterval(() => {
      if (wasClosed) finish({ type: 'cancelled' });
      wasClosed = picker.closed;
    }, LOOK_AGAIN_MS);
  });
}
