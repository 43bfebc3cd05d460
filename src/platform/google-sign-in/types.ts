export type GoogleSignInResult =
  | { type: 'cancelled' }
  /**
   * `idToken` may be missing if the account refused to share its identity. The other fields are then missing,
   * too.
   */
  | { type: 'success'; idToken?: string; email?: string; givenName?: string };
