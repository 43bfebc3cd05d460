import { navigationRef, type AppRoutes } from '~/utils/navigation';

/**
 * Whether a sign-up screen is still open. Otherwise, the result of a sign-up isn't shown: the member may have
 * got an account another way.
 */
export function isSigningUp() {
  const place = navigationRef.getCurrentRoute()?.name;
  return place === 'CreateAccount' || place === 'EmailSignup';
}

/**
 * Opens the next screen after a sign-up, from either of its two screens. During the request, the member may
 * have gone back to the first one, where a second sign-up would fail.
 */
export function openYourName(params?: AppRoutes['YourName']) {
  if (isSigningUp()) navigationRef.navigate('YourName', params);
}
