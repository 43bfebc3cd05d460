import { Platform, type TextInput } from 'react-native';

/** For a field that gets the focus with a text in it: a browser would write before its first letter. */
export function writeAtEnd(input: TextInput | null) {
  if (Platform.OS !== 'web' || !input) return;
  const field = input as unknown as HTMLTextAreaElement;
  field.setSelectionRange(field.value.length, field.value.length);
}
