import { openBrowserAsync, type WebBrowserOpenOptions } from 'expo-web-browser';

export type InAppBrowserOptions = Pick<
  WebBrowserOpenOptions,
  'dismissButtonStyle' | 'readerMode' | 'enableBarCollapsing' | 'showTitle' | 'enableDefaultShareMenuItem'
>;

/** Opens a page over the app. */
export async function openInAppBrowser(url: string, options?: InAppBrowserOptions): Promise<void> {
  await openBrowserAsync(url, options);
}
