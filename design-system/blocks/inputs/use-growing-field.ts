import { useLayoutEffect, type RefObject } from 'react';
import { Platform, type TextInput } from 'react-native';

/** Keeps a field as high as its text in browsers that don’t know `fieldSizing`. Phones do it by themselves. */
export function useGrowingField(input: RefObject<TextInput | null>, text: string) {
  useLayoutEffect(() => {
    if (Platform.OS !== 'web' || 'fieldSizing' in document.body.style) return;
    fitToText(input.current as unknown as HTMLTextAreaElement);
  }, [input, text]);
}

function fitToText(field: HTMLTextAreaElement) {
  // Its place stays as high while the field is measured: Safari would scroll what ends above it.
  const place = field.parentElement!;
  place.style.minHeight = `${place.offsetHeight}px`;
  field.style.height = '0';
  const borders = field.offsetHeight - field.clientHeight;
  field.style.height = `${field.scrollHeight + borders}px`;
  place.style.minHeight = '';
}
