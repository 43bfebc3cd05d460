import { navigationRef, type AppRoutes } from '~/utils/navigation';

/**
 * Follows the sign-up, from either of its screens: whoever has gone back meanwhile would be offered an account once more,
 * and told that it can't be made.
 */
export function askForName(params?: AppRoutes['YourName']) {
  const place = navigationRef.getCurrentRoute()?.name;
  if (place === 'CreateAccount' || place === 'EmailSignup') navigationRef.navigate('YourName', params);
}
