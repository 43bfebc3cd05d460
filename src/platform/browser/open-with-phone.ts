import { Linking } from 'react-native';

/** Links with other schemes could run a script in the app's own page, or trigger actions in other apps. */
const SAFE_SCHEMES = /^(https?|mailto|tel|sms|market|kiv):/i;

/**
 * Opens the URL with the app that the phone chooses. Doesn't check first whether there is one: phones only
 * answer this for a few schemes, so links that work would be refused.
 */
export async function openWithPhone(url: string): Promise<void> {
  try {
    if (!SAFE_SCHEMES.test(url)) throw new Error('The app doesn’t open URLs with this scheme');
    await Linking.openURL(url);
  } catch (cause) {
    throw new Error(`Cannot open URL: ${url}`, { cause });
  }
}
