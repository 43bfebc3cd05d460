import { storage } from '~/platform/storage';
import { trackPromise } from '~/utils/tracked-promise';

import { initialAuthState, type IdentityAuthState } from './auth-state';
import { getMemberClaimsState } from './member-claims';

// Who was signed in last, so that the first screen needn't wait for the identity kit, which then confirms it.
// No token is kept: whoever wants a right shows the one that the kit holds.
const KEY = 'identity:last-member';

const SHOWN_CLAIMS = ['kiv_user_role', 'kiv_username', 'email'];

async function readLastMember(): Promise<IdentityAuthState> {
  try {
    const saved = JSON.parse((await storage.getItem(KEY)) ?? 'null') as Pick<
      IdentityAuthState,
      'claims' | 'photoURL'
    > | null;
    if (!saved?.claims) return initialAuthState;
    return { ...saved, token: null, memberClaims: getMemberClaimsState(saved.claims) };
  } catch {
    return initialAuthState;
  }
}

export const lastMember = trackPromise(readLastMember());

export function rememberMember({ claims, photoURL }: IdentityAuthState) {
  const written = claims
    ? storage.setItem(
        KEY,
        JSON.stringify({
          claims: Object.fromEntries(SHOWN_CLAIMS.map((name) => [name, claims[name]])),
          photoURL,
        }),
      )
    : storage.removeItem(KEY);
  // Without it the next start only takes a little longer.
  written.catch(() => undefined);
}
