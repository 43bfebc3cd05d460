import { Clipboard } from 'react-native';

/** Puts the text where the member can paste it from. */
export async function copyText(text: string): Promise<void> {
  Clipboard.setString(text);
}
