/** Where the phone's browser hands a member back, with the token that proves who they are. */
export const GOOGLE_REDIRECT = 'kiv://google-account';
