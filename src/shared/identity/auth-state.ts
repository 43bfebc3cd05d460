import type { IdentityReport } from '~/platform/identity';

import { getMemberClaimsState, type MemberClaimsState } from './member-claims';

export interface IdentityAuthState {
  /** None when nobody is signed in, and at start until the identity service has answered. */
  token: string | null;
  claims: Readonly<Record<string, unknown>> | null;
  photoURL: string | null;
  memberClaims: MemberClaimsState;
}

/** Also the state in which nobody is signed in. */
export const initialAuthState: IdentityAuthState = {
  token: null,
  claims: null,
  photoURL: null,
  memberClaims: getMemberClaimsState(undefined),
};

/**
 * Turns reports of the identity service into the state, one after the other: a token that is read slowly
 * must not bring back a member who has signed out since. Each state waits until `makeWayFor` is done with its member.
 */
export function createReportReader(
  onState: (state: IdentityAuthState) => void,
  makeWayFor: (username: string | undefined) => Promise<void> = async () => undefined,
) {
  let latest = 0;
  return async (report: IdentityReport) => {
    latest += 1;
    const own = latest;
    const state = await readState(report);
    // Whose token can't be read is still signed in, though nothing can be shown.
    if (own === latest && (!report || state.claims)) await makeWayFor(usernameOf(state));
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
