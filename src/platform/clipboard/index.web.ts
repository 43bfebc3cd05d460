import { Clipboard } from 'react-native';

export async function copyText(text: string): Promise<void> {
  try {
    await navigator.clipboard.writeText(text);
  } catch {
    // `navigator.clipboard` is missing on insecure pages, and some browsers refuse it on others.
    // `Clipboard.setString` is older, but needs no permission.
    Clipboard.setString(text);
  }
}
