import { Clipboard } from 'react-native';

/** Fails where the browser doesn't let the page write there. */
export async function copyText(text: string): Promise<void> {
  // Only pages from a safe address have the newer one.
  if (navigator.clipboard) await navigator.clipboard.writeText(text);
  else Clipboard.setString(text);
}
