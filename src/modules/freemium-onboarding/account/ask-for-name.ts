import { navigationRef, type AppRoutes } from '~/utils/navigation';

/** Nobody else waits to hear how a sign-up ends: they may have got their account the other way meanwhile. */
export function isSigningUp() {
  const place = navigationRef.getCurrentRoute()?.name;
  return place === 'CreateAccount' || place === 'EmailSignup';
}

/**
 * Follows the sign-up, from either of its screens: whoever has gone back meanwhile would be offered an account once more,
 * and told that it can't be made.
 */
export function askForName(params?: AppRoutes['YourName']) {
  if (isSigningUp()) navigationRef.navigate('YourName', params);
}
