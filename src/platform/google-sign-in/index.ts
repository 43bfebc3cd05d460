import { openAuthSessionAsync } from 'expo-web-browser';

import { settings } from '~/platform/settings';

import { readGoogleResult } from './read-result';
import { GOOGLE_REDIRECT } from './redirect';
import type { GoogleSignInResult } from './types';

/** Lets the member choose a Google account in the phone's browser. */
export async function signInToGoogle(): Promise<GoogleSignInResult> {
  const query = new URLSearchParams({ client_id: settings.googleClientId, redirect: GOOGLE_REDIRECT });
  const result = await openAuthSessionAsync(`${settings.googleAccountsPage}?${query}`, GOOGLE_REDIRECT);
  if (result.type !== 'success') return { type: 'cancelled' };
  const fragment = new URLSearchParams(result.url.split('#')[1]);
  return readGoogleResult(fragment.get('id_token') ?? undefined);
}
