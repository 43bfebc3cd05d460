import { storage } from '~/platform/storage';
import { readOwner } from '~/store/saved-state';
import { trackPromise } from '~/utils/tracked-promise';

import { initialAuthState, usernameOf, type IdentityAuthState } from './auth-state';
import { getMemberClaimsState } from './member-claims';

// Saves who was signed in last, so that the first screen doesn't have to wait for the identity service. The
// service then confirms the member. No token is saved: requests use the one from the service.
const KEY = 'identity:last-member';

const SHOWN_CLAIMS = ['kiv_user_role', 'kiv_username', 'email'];

async function readLastMember(): Promise<IdentityAuthState> {
  try {
    const [text, owner] = await Promise.all([storage.getItem(KEY), readOwner()]);
    const saved = JSON.parse(text ?? 'null') as Pick<IdentityAuthState, 'claims' | 'photoURL'> | null;
    if (!saved?.claims) return initialAuthState;
    const member = { ...saved, token: null, memberClaims: getMemberClaimsState(saved.claims) };
    // After an interrupted log-out, the saved state no longer belongs to this member. Treats them as signed out.
    return usernameOf(member) === owner ? member : initialAuthState;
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
  // If this fails, the next start only takes a little longer.
  written.catch(() => undefined);
}
