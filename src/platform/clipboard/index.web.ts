import { Clipboard } from 'react-native';

/** Puts the text where the member can paste it from. */
export async function copyText(text: string): Promise<void> {
  try {
    await navigator.clipboard.writeText(text);
  } catch {
    // Only pages from a safe address have it, and some browsers refuse it even there: the older way asks nobody.
    Clipboard.setString(text);
  }
}
