export type GoogleSignInResult =
  | { type: 'cancelled' }
  /** The token may be missing when the account refused to share its identity. */
  | { type: 'success'; idToken?: string; email?: string; givenName?: string };
