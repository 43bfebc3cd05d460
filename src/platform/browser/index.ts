import { openBrowserAsync, type WebBrowserOpenOptions } from 'expo-web-browser';
import { Linking } from 'react-native';

export type InAppBrowserOptions = Pick<
  WebBrowserOpenOptions,
  'dismissButtonStyle' | 'readerMode' | 'enableBarCollapsing' | 'showTitle' | 'enableDefaultShareMenuItem'
>;

/** Opens a page over the app; beside it in a browser, without a handle on the app's own window. */
export async function openInAppBrowser(url: string, options?: InAppBrowserOptions): Promise<void> {
  await openBrowserAsync(url, { ...options, windowFeatures: { noopener: true } });
}

/**
 * Hands the address to whatever the phone opens it with. It just tries: the phone tells an app about the
 * handlers of a few schemes only, so asking first would refuse links that work.
 */
export async function openWithPhone(url: string): Promise<void> {
  try {
    await Linking.openURL(url);
  } catch (cause) {
    throw new Error(`Cannot open URL: ${url}`, { cause });
  }
}
