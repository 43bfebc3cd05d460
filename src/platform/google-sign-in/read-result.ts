import { decodeTokenClaims } from '~/platform/identity/token-claims';

import type { GoogleSignInResult } from './types';

export function readGoogleResult(idToken: string | undefined): GoogleSignInResult {
  const email = idToken && decodeTokenClaims(idToken).email;
  return { type: 'success', idToken, email: typeof email === 'string' ? email : undefined };
}
