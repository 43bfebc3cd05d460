import { decodeTokenClaims } from '~/platform/identity/token-claims';

import type { GoogleSignInResult } from './types';

const asText = (claim: unknown) => (typeof claim === 'string' ? claim : undefined);

export function readGoogleResult(idToken: string | undefined): GoogleSignInResult {
  const claims = idToken ? decodeTokenClaims(idToken) : {};
  return { type: 'success', idToken, email: asText(claims.email), givenName: asText(claims.given_name) };
}
