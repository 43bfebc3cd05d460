/** Opens a page beside the app, without a handle on the app's own window. */
export async function openInAppBrowser(url: string): Promise<void> {
  window.open(url, '_blank', 'noopener');
}
