/** Opens the page in a new tab, which can't access the app's window. */
export async function openInAppBrowser(url: string): Promise<void> {
  window.open(url, '_blank', 'noopener');
}
