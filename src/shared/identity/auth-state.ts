import type { IdentityReport } from '~/platform/identity';

import { getMemberClaimsState, type MemberClaimsState } from './member-claims';

export interface IdentityAuthState {
  /** Null if nobody is signed in. Also null after the start, until the identity service responds. */
  token: string | null;
  claims: Readonly<Record<string, unknown>> | null;
  photoURL: string | null;
  memberClaims: MemberClaimsState;
}

/** Also used if nobody is signed in. */
export const initialAuthState: IdentityAuthState = {
  token: null,
  claims: null,
  photoURL: null,
  memberClaims: getMemberClaimsState(undefined),
};

/**
 * Returns a function that turns a report of the identity service into a state. If a newer report arrives
 * while a token is being read, the older one is dropped: it could bring back a member who has signed out.
 *
 * `switchMember` runs before the state is passed on.
 */
export function createReportReader(
  onState: (state: IdentityAuthState) => void,
  switchMember: (username: string | undefined) => Promise<void> = async () => undefined,
) {
  let latest = 0;
  return async (report: IdentityReport) => {
    latest += 1;
    const own = latest;
    const state = await readState(report);
    // If the token can't be read, the member is still signed in, so their data has to stay.
    if (own === latest && (!report || state.claims)) await switchMember(usernameOf(state));
    if (own === latest) onState(state);
  };
}

export const usernameOf = ({ claims }: IdentityAuthState): string | undefined =>
  typeof claims?.kiv_username === 'string' ? claims.kiv_username : undefined;

async function readState(report: IdentityReport): Promise<IdentityAuthState> {
  if (!report) return initialAuthState;
  try {
    const { token, claims } = await report.readToken();
    return { token, claims, photoURL: report.user.photoURL, memberClaims: getMemberClaimsState(claims) };
  } catch {
    return initialAuthState;
  }
}
