/** URL with which the browser returns the member to the app. The identity token is in its fragment. */
export const GOOGLE_REDIRECT = 'kiv://google-account';
