import { Linking } from 'react-native';

/** Others could run a script in the app's own page, or start whatever an app offers to links. */
const SAFE_SCHEMES = /^(https?|mailto|tel|sms|market|kiv):/i;

/**
 * Hands the address to whatever the phone opens it with. It just tries: the phone tells an app about the
 * handlers of a few schemes only, so asking first would refuse links that work.
 */
export async function openWithPhone(url: string): Promise<void> {
  try {
    if (!SAFE_SCHEMES.test(url)) throw new Error('Its scheme is not one that the app opens');
    await Linking.openURL(url);
  } catch (cause) {
    throw new Error(`Cannot open URL: ${url}`, { cause });
  }
}
