import { Platform, type TextInput } from 'react-native';

/** Moves the cursor to the end of the field's text. Browsers would start at the beginning. */
export function writeAtEnd(input: TextInput | null) {
  if (Platform.OS !== 'web' || !input) return;
  const field = input as unknown as HTMLTextAreaElement;
  field.setSelectionRange(field.value.length, field.value.length);
}
