import { useLayoutEffect, type RefObject } from 'react';
import { Platform, type TextInput } from 'react-native';

/** Makes a field as high as its text in browsers without `fieldSizing`. Phones do this themselves. */
export function useGrowingField(input: RefObject<TextInput | null>, text: string) {
  useLayoutEffect(() => {
    if (Platform.OS !== 'web' || 'fieldSizing' in document.body.style) return;
    fitToText(input.current as unknown as HTMLTextAreaElement);
  }, [input, text]);
}

function fitToText(field: HTMLTextAreaElement) {
  // Keeps the height of the parent while the field is measured. Otherwise, Safari could scroll.
  const place = field.parentElement!;
  place.style.minHeight = `${place.offsetHeight}px`;
  field.style.height = '0';
  const borders = field.offsetHeight - field.clientHeight;
  field.style.height = `${field.scrollHeight + borders}px`;
  place.style.minHeight = '';
}
